/** How far ahead a first viewing may jump, in whole seconds. */
const LEAP = 2;
/** How much the film may differ from the length that its level names. */
const TOLERANCE = 5;

/** Keeps a first viewing from skipping ahead. Times are in seconds. */
export function createFirstViewing() {
  let lastTime = 0;
  return {
    /** Where a viewer goes on who has jumped too far. */
    get lastTime() {
      return lastTime;
    },
    /** False: he may not be there yet. */
    follow(position: number): boolean {
      const time = Math.floor(position);
      if (time > lastTime + LEAP) return false;
      lastTime = time;
      return true;
    },
    /** Whether the film, by its own length, is over. */
    isDone: (filmLength: number) => filmLength - 1 < lastTime,
    /** Whether a film that has ended was watched, by the length that its level names. */
    hasWatched: (duration: number) => duration - TOLERANCE < lastTime,
  };
}
