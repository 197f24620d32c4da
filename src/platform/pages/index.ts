import { usePage } from "./hooks";
import { stackedPages, topPage } from "./pageStack";

export {
  onBackPress,
  onHide,
  onLoad,
  onPageScroll,
  onPullDownRefresh,
  onReachBottom,
  onReady,
  onShareContent,
  onShow,
  onUnload,
  usePage,
} from "./hooks";
export { useKeyboardRoom } from "./keyboardRoom";
export { isOnTop, lateArrivals, moveAfter, moveInAnyCase, noteLateArrival } from "./laterMoves";
export {
  back,
  currentUrl,
  followStack,
  navigate,
  pageBeneath,
  redirect,
  relaunch,
  renewPages,
  switchTab,
  topPage,
} from "./pageStack";
export type { OpenedPage } from "./openedPage";
export { decodeQuery, encodeQuery, parseQuery, splitUrl, type Query } from "./query";
export { hideSubWindow, showSubWindow, useSubWindow, type SubWindowAnimation } from "./subWindows";
export {
  installPageTable,
  type PageRow,
  type PageTable,
  type SubWindowRow,
  type WindowSettings,
} from "./pageTable";

/** A page of the stack as others may see it. */
export interface PageInStack {
  /** Path without the leading "/". */
  route: string;
  query: string;
  /** What the navigation bar reads. */
  title: string;
  /** The public methods of the page's component; null until its code has loaded. */
  exposed: object | null;
}

/** The page stack, from bottom to top. */
export const openPages = (): PageInStack[] =>
  stackedPages().map(({ route, view, title, exposed }) => ({
    route,
    query: view.query,
    title,
    exposed,
  }));

/** Without a page given, these speak of the top one. */
export function setBarTitle(title: string, page = topPage()) {
  if (page) page.view.window.navigationBarTitleText = title;
}

export function setBarColors(
  colors: { text: "black" | "white"; background: string },
  page = topPage(),
) {
  if (!page) return;
  page.view.window.navigationBarTextStyle = colors.text;
  page.view.window.navigationBarBackgroundColor = colors.background;
}

export function stopPullDownRefresh(page = topPage()) {
  if (page) page.view.isRefreshing = false;
}

/** Scrolls the page that the calling component stands on. */
export function usePageScroll() {
  const page = usePage();
  return {
    scrollTo: (top: number, isSmooth = true) =>
      page.body?.scrollTo({ top, behavior: isSmooth ? "smooth" : "instant" }),
  };
}
