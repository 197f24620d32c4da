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
  /** Whether the browser showed something before the app. */
  hasBefore: boolean;
}

/** Entries beneath the app's own, for presses that come before it has returned. */
const SPARE_ENTRIES = 3;

/** The position to which the app returns, and the one where the browser is. */
let place = 0;
let position = 0;
let hasBefore = false;
/** Number of the browser's entries as the app left them: the pages in a frame add to them. */
let ownLength = 0;
/** The entry at that place; older browsers don't tell. */
let placeKey: string | undefined;
let isLeaving = false;
let isReturning = false;

export function startAddress() {
  const entry = readEntry(history.state);
  const restored = entry !== undefined && restoreStack(entry.stack);
  if (!restored && !relaunch(addressedUrl())) switchTab(pageTable.home);
  position = entry?.position ?? 0;
  hasBefore = entry?.hasBefore ?? history.length > 1;
  writeEntry();
  while (position < SPARE_ENTRIES) addEntry();
  place = position;
  ownLength = history.length;
  returnToPlace();

  followStack(showAddress);
  window.addEventListener("popstate", (event) => {
    const reached = readEntry(event.state);
    if (reached) followBrowser(reached.position);
    else openTypedAddress();
  });
  // The browser can bring the app back as it was left.
  window.addEventListener("pageshow", ({ persisted }) => {
    if (!persisted) return;
    isLeaving = false;
    followBrowser(readEntry(history.state)?.position ?? position, false);
  });
  // On a keyboard, Escape closes what lies over the pages.
  window.addEventListener("keydown", ({ key }) => {
    if (key === "Escape") overlayTakesBackKey();
  });
}

function followBrowser(reached: number, isBackKey = reached < position) {
  position = reached;
  isReturning = false;
  if (isLeaving) leaveApp();
  else if (isBackKey) pressBackKey();
  if (!isLeaving) returnToPlace();
}

function pressBackKey() {
  if (!overlayTakesBackKey()) tapBackArrow();
}

/** The arrow of a page's bar is meant for the page, whatever notice lies over it. */
export function tapBackArrow() {
  if (topPage()?.run("backPress").includes(true)) return;
  if (!leaveTopPage()) leaveApp();
}

/**
 * Goes to what the browser showed before the app. If the app came first, it waits on its first entry
 * for the next press, which leaves, or for a touch.
 */
function leaveApp() {
  isLeaving = true;
  const first = firstKey();
  if (position > 0 && first) {
    // Frames may have put any number of entries in between, which steps would count.
    traverseTo(first);
  } else if (position > 0 || hasBefore) {
    history.go((hasBefore ? -1 : 0) - position);
  } else {
    window.addEventListener("pointerdown", stay, { once: true });
  }
}

function stay() {
  isLeaving = false;
  returnToPlace();
}

function firstKey(): string | undefined {
  if (!("navigation" in window)) return undefined;
  const { currentEntry } = navigation;
  return currentEntry ? navigation.entries()[currentEntry.index - position]?.key : undefined;
}

function traverseTo(key: string) {
  const { committed, finished } = navigation.traverseTo(key);
  for (const end of [committed, finished]) end?.catch(() => {});
}

/** After a move of the app. */
function showAddress() {
  isLeaving = false;
  // The back key would take back, unseen, what was opened in a frame that is gone or covered.
  if (position === place && history.length !== ownLength) {
    addEntry();
    place = position;
    ownLength = history.length;
  }
  returnToPlace();
}

/** The browser comes back here once it has reached the app's place. */
function returnToPlace() {
  if (position >= place) {
    writeEntry();
    if ("navigation" in window) placeKey = navigation.currentEntry?.key;
  } else if (placeKey) {
    // Lands there though further presses come in between.
    traverseTo(placeKey);
  } else if (!isReturning) {
    isReturning = true;
    history.go(place - position);
  }
}

function openTypedAddress() {
  position += 1;
  place = position;
  ownLength = history.length;
  const url = addressedUrl();
  if (!switchTab(url) && !navigate(url)) returnToPlace();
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

const currentEntry = (): Entry => ({ position, hasBefore, stack: stackSnapshot() });
