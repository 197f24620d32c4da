/** Shorter ways are clicks, in px. */
const SHORTEST_SWIPE = 40;

/**
 * Attributes that let a mouse, too, swipe what follows fingers alone: `turn` by one to either side,
 * or up and down.
 */
export function mouseSwipe(turn: (by: 1 | -1) => void, axis: "x" | "y" = "x") {
  const placeOf = (event: MouseEvent) => (axis === "x" ? event.clientX : event.clientY);
  let start: number | undefined;
  return {
    onMousedown(event: MouseEvent) {
      start = placeOf(event);
    },
    onDragstart(event: DragEvent) {
      event.preventDefault();
    },
    /** Ends the swipe, and must not reach what lies there. */
    onClickCapture(event: MouseEvent) {
      const way = placeOf(event) - (start ?? placeOf(event));
      start = undefined;
      if (Math.abs(way) < SHORTEST_SWIPE) return;
      event.stopPropagation();
      turn(way < 0 ? 1 : -1);
    },
  };
}
