/** Shorter ways are clicks, in px. */
const SHORTEST_SWIPE = 40;

/** Attributes that let a mouse, too, swipe what follows fingers alone: `turn` by one to either side. */
export function mouseSwipe(turn: (by: 1 | -1) => void) {
  let start: number | undefined;
  return {
    onMousedown(event: MouseEvent) {
      start = event.clientX;
    },
    onDragstart(event: DragEvent) {
      event.preventDefault();
    },
    /** Ends the swipe, and must not reach what lies there. */
    onClickCapture(event: MouseEvent) {
      const way = event.clientX - (start ?? event.clientX);
      start = undefined;
      if (Math.abs(way) < SHORTEST_SWIPE) return;
      event.stopPropagation();
      turn(way < 0 ? 1 : -1);
    },
  };
}
