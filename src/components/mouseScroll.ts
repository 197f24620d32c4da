/** Shorter ways are clicks, in px. */
const TREMBLE = 6;

/** Attributes that let a mouse pull sideways what a finger scrolls. */
export function mouseScroll() {
  let grip: { x: number; from: number } | undefined;
  let wasPulled = false;
  return {
    onMousedown(event: MouseEvent & { currentTarget: EventTarget | null }) {
      const strip = event.currentTarget;
      if (!(strip instanceof HTMLElement) || event.button !== 0) return;
      grip = { x: event.clientX, from: strip.scrollLeft };
      wasPulled = false;
    },
    onMousemove(event: MouseEvent) {
      const strip = event.currentTarget;
      if (!grip || !(strip instanceof HTMLElement)) return;
      if (event.buttons === 0) {
        grip = undefined;
        return;
      }
      const way = event.clientX - grip.x;
      if (Math.abs(way) >= TREMBLE) wasPulled = true;
      if (wasPulled) strip.scrollLeft = grip.from - way;
    },
    onDragstart(event: DragEvent) {
      event.preventDefault();
    },
    /** What ends a pull isn't meant for what lies there. */
    onClickCapture(event: MouseEvent) {
      grip = undefined;
      if (wasPulled) event.stopPropagation();
      wasPulled = false;
    },
  };
}
