import { onMounted } from "vue";
import { useClosing } from "@/platform/phone";
import type { Sight } from "./useEndInSight";

/** Shorter ways of a finger are taps, in px. */
const TREMBLE = 10;
/** After such a pause the wheel is turned anew. */
const WHEEL_PAUSE_MS = 200;

/**
 * For pages that take each other's place: tells when the user scrolls on at the end, once for each
 * touch or turn of the wheel. Else one long drag would run through them all.
 */
export function usePageTurning({ area, end, reach }: Sight, onTurn: () => void) {
  const untilClosed = useClosing();
  let hasTurned = false;

  function scrollOn() {
    const bottom = area()?.getBoundingClientRect().bottom ?? 0;
    const isInSight = end.value && end.value.getBoundingClientRect().top < bottom + reach;
    if (hasTurned || !isInSight) return;
    hasTurned = true;
    onTurn();
  }

  onMounted(() => {
    const scrolled = area();
    if (!scrolled) return;
    const closing = new AbortController();
    untilClosed(() => closing.abort());
    const quietly = { passive: true, signal: closing.signal };

    let touchedAt = 0;
    const touch = (event: PointerEvent) => {
      touchedAt = event.clientY;
      hasTurned = false;
    };
    // An area that is at its end already doesn't scroll under the finger.
    const pull = ({ touches: [finger] }: TouchEvent) => {
      if (finger && touchedAt - finger.clientY > TREMBLE) scrollOn();
    };
    let wheeledAt = 0;
    const wheel = ({ deltaY, timeStamp }: WheelEvent) => {
      if (timeStamp - wheeledAt > WHEEL_PAUSE_MS) hasTurned = false;
      wheeledAt = timeStamp;
      if (deltaY > 0) scrollOn();
    };
    let { scrollTop } = scrolled;
    const scroll = () => {
      const isDown = scrolled.scrollTop > scrollTop;
      scrollTop = scrolled.scrollTop;
      if (isDown) scrollOn();
    };
    scrolled.addEventListener("pointerdown", touch, quietly);
    scrolled.addEventListener("touchmove", pull, quietly);
    scrolled.addEventListener("wheel", wheel, quietly);
    scrolled.addEventListener("scroll", scroll, quietly);
  });
}
