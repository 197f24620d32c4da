const LONG_MS = 450;
/** How far a finger may tremble, in px. */
const TREMBLE = 10;

type Place = Pick<PointerEvent, "clientX" | "clientY">;

/** There is one press at a time, though the element may be drawn anew meanwhile. */
let pressed: Place | undefined;
let timer: ReturnType<typeof setTimeout>;
let hasActed = false;

function end() {
  pressed = undefined;
  clearTimeout(timer);
}

/**
 * Listeners for a finger that rests on an element, or for the mouse's right key:
 * `<div v-on="longPress(openMenu)">`. The tap that ends the press does nothing more.
 */
export function longPress(act: (place: Place) => void) {
  function fire(place: Place) {
    end();
    hasActed = true;
    act(place);
  }
  return {
    pointerdown(event: PointerEvent) {
      end();
      hasActed = false;
      if (!event.isPrimary || event.button !== 0) return;
      pressed = event;
      timer = setTimeout(fire, LONG_MS, event);
    },
    pointermove({ clientX, clientY }: PointerEvent) {
      if (pressed && Math.hypot(clientX - pressed.clientX, clientY - pressed.clientY) > TREMBLE)
        end();
    },
    pointerup: end,
    pointercancel: end,
    contextmenu(event: MouseEvent) {
      event.preventDefault();
      if (!hasActed) fire(event);
    },
    clickCapture(event: MouseEvent) {
      if (hasActed) event.stopPropagation();
      hasActed = false;
    },
  };
}
