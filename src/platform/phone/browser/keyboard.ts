import type { KeyboardService } from "../phone";

/** Lower than any keyboard: the bar of suggestions over a keyboard of keys. */
const BAR_HEIGHT = 100;

/** What shrinks the visible part alone; on a page that gives way nothing is covered. */
function height(): number {
  const visible = window.visualViewport;
  if (!visible || !document.activeElement?.matches("input, textarea")) return 0;
  const covered = window.innerHeight - visible.height * visible.scale - visible.offsetTop;
  return covered > BAR_HEIGHT ? Math.round(covered) : 0;
}

export const browserKeyboard: KeyboardService = {
  height,
  onHeightChange(listener) {
    const end = new AbortController();
    let told = height();
    const tell = () => {
      const now = height();
      if (now === told) return;
      told = now;
      listener(now);
    };
    window.visualViewport?.addEventListener("resize", tell, end);
    window.visualViewport?.addEventListener("scroll", tell, end);
    return () => end.abort();
  },
  hide() {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  },
};
