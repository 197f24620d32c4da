import { mouseSwipe } from "@/components/mouseSwipe";

/** A wheel that has rested for so long turns on again; until then it only runs out. */
const WHEEL_REST_MS = 150;

/** Attributes that let mouse, wheel and arrow keys turn to a neighbour, as a finger does. */
export function mouseTurns(turn: (by: 1 | -1) => void) {
  let lastWheel = -Infinity;
  return {
    ...mouseSwipe(turn, "y"),
    onWheel(event: WheelEvent) {
      if (Math.abs(event.deltaX) >= Math.abs(event.deltaY)) return;
      event.preventDefault();
      const isNew = event.timeStamp - lastWheel > WHEEL_REST_MS;
      lastWheel = event.timeStamp;
      if (isNew) turn(event.deltaY > 0 ? 1 : -1);
    },
    onKeydown(event: KeyboardEvent) {
      const by = event.key === "ArrowDown" ? 1 : event.key === "ArrowUp" ? -1 : undefined;
      if (!by) return;
      event.preventDefault();
      turn(by);
    },
  };
}
