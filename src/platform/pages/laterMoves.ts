import { readonly, ref } from "vue";
import type { OpenedPage } from "./openedPage";
import { topPage } from "./pageStack";

/** False once the user has moved on: a late reply then no longer moves the app. */
export const isOnTop = (page: OpenedPage): boolean => page === topPage();

const arrivals = ref(0);
/** Counts what has arrived after its user had left the page: the one that he sees may lack it. */
export const lateArrivals = readonly(arrivals);
export const noteLateArrival = () => void arrivals.value++;

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * "Toast, wait, then go back": moves the app on from this page and from no other. A page that is
 * covered by then moves on when it shows again; one that was left doesn't. True: the move was made.
 */
export async function moveAfter(
  page: OpenedPage,
  ms: number,
  move: () => unknown,
): Promise<boolean> {
  if (page.isClosed) noteLateArrival();
  await pause(ms);
  while (!isOnTop(page)) {
    if (page.isClosed) return false;
    await nextTurn(page);
  }
  return move() !== false;
}

/** For the few moves that come wherever the user went meanwhile. */
export async function moveInAnyCase(ms: number, move: () => unknown): Promise<boolean> {
  await pause(ms);
  return move() !== false;
}

/** Until the page shows again or is closed. */
function nextTurn(page: OpenedPage): Promise<void> {
  return new Promise((resolve) => {
    const releases = [page.hook("show", end), page.hook("unload", end)];
    function end() {
      for (const release of releases) release();
      resolve();
    }
  });
}
