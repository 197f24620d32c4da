/** How near, in px, a video has to be to its place to count as reached. */
const SNAP = 10;
/** How near its end a video has to stop to count as watched, in seconds. */
const END_TOLERANCE = 3;

/** The video that a feed shows which has scrolled so far; undefined on the way between two. */
export function indexAt(scrolled: number, height: number): number | undefined {
  const index = Math.round(scrolled / height);
  return Math.abs(index * height - scrolled) < SNAP ? index : undefined;
}

/** The strip that is dragged runs from minus its width, at the start, to 0, at the end. */
export const stripAt = (time: number, duration: number, width: number): number =>
  duration > 0 ? -(1 - time / duration) * width : -width;

export const timeAt = (strip: number, duration: number, width: number): number =>
  (1 - Math.min(Math.abs(strip) / width, 1)) * duration;

/** Whether a video that has stopped there was watched to its end. */
export const isAtEnd = (position: number, duration: number): boolean =>
  position + END_TOLERANCE >= duration;
