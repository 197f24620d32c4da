/** From which share of the film a lesson counts as watched, in per cent. */
const WATCHED = 90;

/**
 * Tells the server once that a lesson was watched. A report that failed is repeated at the film's
 * end, not with each of the many moments until there.
 */
export function createFinishReport(send: () => Promise<boolean>) {
  let state: "due" | "sending" | "failed" | "done" = "due";

  async function report() {
    state = "sending";
    state = (await send()) ? "done" : "failed";
  }

  return {
    async follow(position: number, duration: number) {
      if (state === "due" && (100 * position) / duration > WATCHED) await report();
    },
    async end() {
      if (state === "due" || state === "failed") await report();
    },
  };
}
