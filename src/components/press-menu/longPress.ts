import type { ObjectDirective } from "vue";

/** Where a long press was, in px of the window, and what it was on. */
export interface Press {
  left: number;
  top: number;
  element: HTMLElement;
}
type OnPress = (press: Press) => void;

const HOLD_MS = 400;
/** A finger that moves further scrolls, in px. */
const TREMBLE = 10;

const handlers = new WeakMap<HTMLElement, OnPress>();
/** A press belongs to the innermost element that takes it. */
const taken = new WeakSet<Event>();

/**
 * `v-long-press="(press) => openMenu(row, press)"`: a finger that stays, or a mouse's right button.
 * The tap that would follow doesn't reach the page.
 */
export const vLongPress: ObjectDirective<HTMLElement, OnPress> = {
  mounted(element, { value }) {
    handlers.set(element, value);
    element.style.setProperty("-webkit-touch-callout", "none");
    element.addEventListener("pointerdown", hold);
    element.addEventListener("contextmenu", pressAtOnce);
    element.addEventListener("dragstart", (event) => event.preventDefault());
  },
  updated(element, { value }) {
    handlers.set(element, value);
  },
};

function tell(element: HTMLElement, { clientX, clientY }: MouseEvent) {
  handlers.get(element)?.({ left: clientX, top: clientY, element });
}

function hold(this: HTMLElement, down: PointerEvent) {
  if (taken.has(down) || !down.isPrimary || down.button !== 0) return;
  taken.add(down);
  const end = new AbortController();
  const { signal } = end;

  const timer = setTimeout(() => {
    end.abort();
    ignoreNextClick();
    tell(this, down);
  }, HOLD_MS);
  signal.addEventListener("abort", () => clearTimeout(timer));

  window.addEventListener("pointerup", () => end.abort(), { signal });
  window.addEventListener("pointercancel", () => end.abort(), { signal });
  window.addEventListener(
    "pointermove",
    ({ clientX, clientY }) => {
      if (Math.hypot(clientX - down.clientX, clientY - down.clientY) > TREMBLE) end.abort();
    },
    { signal },
  );
}

/** Phones send this event, too, while a finger stays: that one is told by `hold`. */
function pressAtOnce(this: HTMLElement, event: MouseEvent) {
  event.preventDefault();
  const isMouse = !(event instanceof PointerEvent) || event.pointerType === "mouse";
  if (!isMouse || taken.has(event)) return;
  taken.add(event);
  tell(this, event);
}

function ignoreNextClick() {
  const end = new AbortController();
  const { signal } = end;
  const ignore = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
    end.abort();
  };
  window.addEventListener("click", ignore, { capture: true, signal });
  window.addEventListener("pointerdown", () => end.abort(), { capture: true, signal });
}
