import { readonly, ref } from "vue";
import { isServerThere } from "./serverCheck";

const FIRST_LOOK_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;

const returns = ref(0);
let pause = FIRST_LOOK_MS;
let isLooking = false;
let returnedAt = 0;

/** Counts how often the line was there again after a request had got no answer. */
export const lineReturns = readonly(returns);

/** Called for whatever got no answer. */
export function lookForLine() {
  if (isLooking) return;
  if (Date.now() - returnedAt > LONGEST_PAUSE_MS) pause = FIRST_LOOK_MS;
  isLooking = true;
  setTimeout(look, pause);
}

async function look() {
  const isThere = await isServerThere();
  isLooking = false;
  // What gets lost on a line that stands is asked for again more and more seldom.
  pause = isThere ? Math.min(pause * 2, LONGEST_PAUSE_MS) : FIRST_LOOK_MS;
  if (!isThere) {
    lookForLine();
    return;
  }
  returnedAt = Date.now();
  returns.value += 1;
}
