/** A full cup still has a rim. */
const FULL = 0.85;

/** How high the water stands in a cup of height `cup`, in the cup's own unit. */
export function cupHeight(drunk: number, target: number, cup: number): number {
  return drunk > 0 && target > 0 ? Math.min(drunk / target, 1) * cup * FULL : 0;
}
