/** From which share of the film a lesson counts as watched, in per cent. */
const WATCHED = 90;

/**
 * Tells the server once that a lesson was watched. A report that failed is repeated at the film's
 * end, not with each of the many moments until there.
 */
export function createFinishReport(send: () => Promise<boolean>) {
  let state: "due" | "failed" | "done" = "due";
  let underWay: Promise<void> | undefined;

  async function report() {
    state = (await send()) ? "done" : "failed";
    underWay = undefined;
  }

  return {
    async follow(position: number, duration: number) {
      if (state === "due" && (100 * position) / duration > WATCHED) await (underWay ??= report());
    },
    async end() {
      await underWay;
      if (state !== "done") await (underWay ??= report());
    },
  };
}
