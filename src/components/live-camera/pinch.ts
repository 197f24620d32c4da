const distance = ({ touches: [one, other] }: TouchEvent) =>
  one && other ? Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) : 0;

const NEAREST = 4;

/** Touch handlers that turn the moves of two fingers into a zoom from 1 to 4. */
export function pinch(onZoom: (factor: number) => void) {
  let factor = 1;
  let apart = 0;
  return {
    touchstart: (event: TouchEvent) => (apart = distance(event)),
    touchmove(event: TouchEvent) {
      const now = distance(event);
      if (!now || !apart) return;
      factor = Math.min(Math.max(1, (factor * now) / apart), NEAREST);
      apart = now;
      onZoom(factor);
    },
  };
}
