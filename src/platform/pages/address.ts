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
 * The address shows the top page, and the history entry under it stands for the phone's back
 * key: when the browser lands there, the key was pressed, and a new entry takes the place of the
 * one that was left.
 */
interface Entry {
  position: number;
  stack: StackSnapshot;
}

let position = 0;

export function startAddress() {
  const entry = readEntry(history.state);
  const restored = entry !== undefined && restoreStack(entry.stack);
  if (!restored && !relaunch(addressedUrl())) switchTab(pageTable.home);
  position = entry?.position ?? 0;
  writeEntry();
  if (position === 0) addEntry();

  followStack(writeEntry);
  window.addEventListener("popstate", (event) => {
    const reached = readEntry(event.state);
    if (!reached) openTypedAddress();
    else if (reached.position < position) {
      position = reached.position;
      addEntry();
      pressBackKey();
    }
  });
  // On a keyboard, Escape closes what lies over the pages.
  window.addEventListener("keydown", ({ key }) => {
    if (key === "Escape") overlayTakesBackKey();
  });
}

export function pressBackKey() {
  if (overlayTakesBackKey()) return;
  if (topPage()?.run("backPress").includes(true)) return;
  if (!leaveTopPage()) leaveApp();
}

/** Goes to what the browser showed before the app, if there is such a page. */
function leaveApp() {
  history.go(-position - 1);
}

function openTypedAddress() {
  position += 1;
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
