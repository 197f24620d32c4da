import { shallowReactive } from "vue";
import { OpenedPage } from "./openedPage";
import { pageTable, rowOf } from "./pageTable";
import { joinUrl, splitUrl } from "./query";

/** How long a page takes to slide in or out. */
const SLIDE_MS = 250;

/** Where the stack stands; `history.state` keeps it over a reload. */
export type StackSnapshot = { route: string; query: string }[];

const stack = shallowReactive({
  /** Tab pages are kept from their first visit on. */
  tabs: [] as OpenedPage[],
  /** The tab at the bottom of the stack; none after a relaunch to an ordinary page. */
  tab: undefined as OpenedPage | undefined,
  /** Ordinary pages, the top one last. */
  pages: [] as OpenedPage[],
  /** The page that slides out, until it is gone. */
  leaving: undefined as OpenedPage | undefined,
  /** The page under one that slides in, which stays in sight until it is covered. */
  beneath: undefined as OpenedPage | undefined,
});
let slideTimer: ReturnType<typeof setTimeout> | undefined;
let isForeground = true;
const followers = new Set<() => void>();

export const stackedPages = (): OpenedPage[] =>
  stack.tab ? [stack.tab, ...stack.pages] : [...stack.pages];

export const topPage = (): OpenedPage | undefined => stack.pages.at(-1) ?? stack.tab;

/** The page `depth` pages beneath another; none once that one is closed. */
export function pageBeneath(page: OpenedPage, depth = 1): OpenedPage | undefined {
  const pages = stackedPages();
  return pages[pages.indexOf(page) - depth];
}

/** Every page that has to be drawn, the lowest first. */
export function drawnPages(): OpenedPage[] {
  const pages = [...stack.tabs, ...stack.pages].filter((page) => page.view.isStarted);
  return stack.leaving ? [...pages, stack.leaving] : pages;
}

export function placeOf(page: OpenedPage): "top" | "beneath" | "covered" | "leaving" {
  if (page === stack.leaving) return "leaving";
  if (page === topPage()) return "top";
  return page === stack.beneath ? "beneath" : "covered";
}

/** Whether a page is on its way. */
export function slide(): "in" | "out" | undefined {
  if (stack.beneath) return "in";
  return stack.leaving && "out";
}

/** Calls back after every move, also one to the page that is on top, until the result is called. */
export function followStack(follower: () => void): () => void {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/** Opens a page over the top one. False: the page can't be opened so, and nothing has changed. */
export function navigate(url: string): boolean {
  const page = ordinaryPage(url);
  if (!page) return false;
  const covered = topPage();
  covered?.hide();
  stack.pages = [...stack.pages, page];
  startSlide({ beneath: covered });
  settle();
  return true;
}

/** Puts a page in the place of the top one. */
export function redirect(url: string): boolean {
  const page = ordinaryPage(url);
  if (!page) return false;
  const replaced = topPage();
  stack.pages = [...stack.pages.slice(0, -1), page];
  if (replaced?.isTab) {
    stack.tab = undefined;
    replaced.hide();
  } else {
    replaced?.unload();
  }
  settle();
  return true;
}

/** Closes every page, tab pages too, and opens one afresh. */
export function relaunch(url: string): boolean {
  const { path, query } = splitUrl(url);
  const row = rowOf(path);
  if (!row) return false;
  const closed = [...stack.pages].reverse();
  stack.pages = [];
  for (const page of closed) page.unload();
  closeTabs();
  const page = new OpenedPage(row, query);
  if (page.isTab) openTab(page);
  else stack.pages = [page];
  settle();
  return true;
}

/** Closes the ordinary pages and shows a tab page. */
export function switchTab(url: string): boolean {
  const { path, query } = splitUrl(url);
  const row = rowOf(path);
  if (!row?.meta?.isTabBar) return false;
  const before = topPage();
  const closed = [...stack.pages].reverse();
  stack.pages = [];
  for (const page of closed) page.unload();
  const kept = stack.tabs.find((tab) => tab.row === row);
  if (kept) kept.view.query = query;
  const tab = kept ?? new OpenedPage(row, query);
  if (before !== tab) before?.hide();
  openTab(tab);
  settle();
  return true;
}

/** Closes the top pages, never the last one. False: there was nothing beneath. */
export function back(count = 1): boolean {
  const closable = stack.pages.length - (stack.tab ? 0 : 1);
  const closing = Math.min(count, closable);
  if (closing <= 0) return false;
  const closed = stack.pages.slice(-closing).reverse();
  stack.pages = stack.pages.slice(0, -closing);
  // One that is still on its way in is gone at once.
  startSlide({ leaving: slide() === "in" ? undefined : closed[0] });
  for (const page of closed) page.unload();
  settle();
  return true;
}

/** Brings back what stood open before a reload; pages under the top one wait until they show. */
export function restoreStack(snapshot: StackSnapshot): boolean {
  const pages = snapshot.flatMap(({ route, query }) => {
    const row = rowOf(`/${route}`);
    return row ? [new OpenedPage(row, query, true)] : [];
  });
  if (pages.length === 0) return false;
  if (pages[0]?.isTab) openTab(pages[0]);
  stack.pages = pages.filter((page) => !page.isTab);
  settle();
  return true;
}

/** Makes every page but `kept` anew where it stands: what the others show is another user's. */
export function renewPages(kept?: OpenedPage) {
  const renew = (page: OpenedPage) =>
    page === kept ? page : new OpenedPage(page.row, page.view.query, true);
  const closed = [...stack.pages, ...stack.tabs].filter((page) => page !== kept);
  stack.tab = stack.tab && renew(stack.tab);
  stack.tabs = stack.tab ? [stack.tab] : [];
  stack.pages = stack.pages.map(renew);
  for (const page of closed) page.unload();
  settle();
}

export const stackSnapshot = (): StackSnapshot =>
  stackedPages().map(({ route, view }) => ({ route, query: view.query }));

/** What the phone's back key does where no page takes it. False: the app is to be left. */
export function leaveTopPage(): boolean {
  if (back()) return true;
  if (topPage()?.row.meta?.isQuit) return false;
  return switchTab(pageTable.home);
}

export function showTopPage() {
  isForeground = true;
  topPage()?.show();
}

export function hideTopPage() {
  isForeground = false;
  topPage()?.hide();
}

/** Shows the top page anew, though nothing hid it. */
export function raiseShow() {
  topPage()?.run("show");
}

/** The page's component has been drawn for the first time. */
export function pageDrawn(page: OpenedPage) {
  if (isForeground && page === topPage()) page.show();
}

function ordinaryPage(url: string): OpenedPage | undefined {
  const { path, query } = splitUrl(url);
  const row = rowOf(path);
  return row && !row.meta?.isTabBar ? new OpenedPage(row, query) : undefined;
}

function openTab(tab: OpenedPage) {
  if (!stack.tabs.includes(tab)) stack.tabs = [...stack.tabs, tab];
  stack.tab = tab;
}

function closeTabs() {
  const closed = stack.tabs;
  stack.tabs = [];
  stack.tab = undefined;
  for (const tab of closed) tab.unload();
}

function startSlide({ beneath, leaving }: { beneath?: OpenedPage; leaving?: OpenedPage }) {
  clearTimeout(slideTimer);
  stack.beneath = beneath;
  stack.leaving = leaving;
  slideTimer = setTimeout(() => {
    stack.beneath = undefined;
    stack.leaving = undefined;
  }, SLIDE_MS);
}

/** Ends every move: the page that is now on top shows, and the address follows. */
function settle() {
  const top = topPage();
  if (top) {
    top.view.isStarted = true;
    if (isForeground) top.show();
  }
  for (const follow of followers) follow();
}

/** Path and query of the top page. */
export const currentUrl = (): string => {
  const top = topPage();
  return top ? joinUrl(top.row.path, top.view.query) : "";
};
