import { readonly, ref } from "vue";
import { isServerThere } from "./serverCheck";

const FIRST_LOOK_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;

const returns = ref(0);
let returnedAt = 0;
let nextLook: { at: number; timer: ReturnType<typeof setTimeout> } | undefined;

/** What was lost since the last look. */
const lost = new Set<string>();
/** How long what was lost before waits for a look, until it comes. */
const pauses = new Map<string, number>();

/** Counts how often the line was there again after a request had got no answer. */
export const lineReturns = readonly(returns);

/** Called for whatever got no answer, by its address. */
export function lookForLine(address: string) {
  if (Date.now() - returnedAt > LONGEST_PAUSE_MS) pauses.clear();
  lost.add(address);
  lookAfter(pauses.get(address) ?? FIRST_LOOK_MS);
}

/** Called for whatever has come: if it gets lost again, that is another break of the line. */
export function noteArrival(address: string) {
  lost.delete(address);
  pauses.delete(address);
}

function lookAfter(pause: number) {
  const at = Date.now() + pause;
  if (nextLook && nextLook.at <= at) return;
  clearTimeout(nextLook?.timer);
  nextLook = { at, timer: setTimeout(look, pause) };
}

async function look() {
  const isThere = await isServerThere();
  nextLook = undefined;
  if (!isThere) {
    pauses.clear();
    lookAfter(FIRST_LOOK_MS);
    return;
  }
  // What gets lost on a line that stands is asked for again more and more seldom.
  for (const address of lost) {
    const pause = pauses.get(address) ?? FIRST_LOOK_MS;
    pauses.set(address, Math.min(pause * 2, LONGEST_PAUSE_MS));
  }
  lost.clear();
  returnedAt = Date.now();
  returns.value += 1;
}
