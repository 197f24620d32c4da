import { overlayTakesBackKey } from "../backKey";
import {
  currentUrl,
  followStack,
  leaveTopPage,
  navigate,
  relaunch,
  restoreStack,
  stackSnapshot,
  switchTab,
  topPage,
  type StackSnapshot,
} from "./pageStack";
import { pageTable } from "./pageTable";
import { undoBrowserEscapes } from "./query";

/**
 * The address shows the top page. The browser's back button is the phone's back key: the app
 * stands on the last of a few history entries of its own, and returns there after each press.
 * It can't add an entry for each press instead: browsers pass over what no touch has led to.
 */
interface Entry {
  position: number;
  stack: StackSnapshot;
}

/** Entries beneath the app's own, for presses that come before it has returned. */
const SPARE_ENTRIES = 3;

/** The position to which the app returns, and the one where the browser is. */
let place = 0;
let position = 0;
let isLeaving = false;

export function startAddress() {
  const entry = readEntry(history.state);
  const restored = entry !== undefined && restoreStack(entry.stack);
  if (!restored && !relaunch(addressedUrl())) switchTab(pageTable.home);
  position = entry?.position ?? 0;
  writeEntry();
  while (position < SPARE_ENTRIES) addEntry();
  place = position;

  followStack(showAddress);
  window.addEventListener("popstate", (event) => {
    const reached = readEntry(event.state);
    if (reached) followBrowser(reached.position);
    else openTypedAddress();
  });
  // On a keyboard, Escape closes what lies over the pages.
  window.addEventListener("keydown", ({ key }) => {
    if (key === "Escape") overlayTakesBackKey();
  });
}

function followBrowser(reached: number) {
  const isBackKey = reached < position;
  position = reached;
  if (isLeaving) {
    // Still here: nothing lies before the app.
    isLeaving = false;
    writeEntry();
    return;
  }
  if (isBackKey) pressBackKey();
  if (!isLeaving) showAddress();
}

function pressBackKey() {
  if (!overlayTakesBackKey()) tapBackArrow();
}

/** The arrow of a page's bar is meant for the page, whatever notice lies over it. */
export function tapBackArrow() {
  if (topPage()?.run("backPress").includes(true)) return;
  if (!leaveTopPage()) leaveApp();
}

/** Goes to what the browser showed before the app. If that is nothing, the next press leaves. */
function leaveApp() {
  const exit = history.length > place + 1 ? -1 : 0;
  isLeaving = position > exit;
  if (isLeaving) history.go(exit - position);
}

/** The browser comes back here once it has reached the app's place. */
function showAddress() {
  if (position < place) history.go(place - position);
  else writeEntry();
}

function openTypedAddress() {
  position += 1;
  place = position;
  const url = addressedUrl();
  if (!switchTab(url) && !navigate(url)) writeEntry();
}

function addressedUrl(): string {
  const url = undoBrowserEscapes(location.hash.slice(1));
  return url || pageTable.home;
}

function readEntry(state: unknown): Entry | undefined {
  const isEntry = typeof state === "object" && state !== null && "position" in state;
  return isEntry ? (state as Entry) : undefined;
}

function writeEntry() {
  history.replaceState(currentEntry(), "", `#${currentUrl()}`);
}

function addEntry() {
  position += 1;
  history.pushState(currentEntry(), "", `#${currentUrl()}`);
}

const currentEntry = (): Entry => ({ position, stack: stackSnapshot() });
