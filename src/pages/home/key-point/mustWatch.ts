/** A jump by more seconds than this was made by hand. */
const TOLERANCE = 2;

/**
 * Watches over a video that counts only when all of it has been played: until then nobody gets
 * ahead of the place that he has watched to.
 */
export function createMustWatch() {
  let lastTime = 0;
  /** The player stands where the user may not be, until it is back. */
  let isAhead = false;

  return {
    /** Whole seconds. */
    get lastTime() {
      return lastTime;
    },

    /** After each report of the player: "back" to `lastTime`, or on; at the end it is "watched". */
    progress(position: number, duration: number): "on" | "back" | "watched" {
      const second = Math.floor(position);
      isAhead = second > lastTime + TOLERANCE;
      if (isAhead) return "back";
      lastTime = second;
      return second > duration - 1 ? "watched" : "on";
    },

    /** When the player says that it has come to the end. */
    end: (duration: number): "back" | "watched" =>
      !isAhead && lastTime > duration - 5 ? "watched" : "back",
  };
}
