import type { KeyboardService } from "../phone";

/** Lower than any keyboard: the bar of suggestions over a keyboard of keys. */
const BAR_HEIGHT = 100;

/** A keyboard shrinks what is visible; a page that gives way to it shrinks as well. */
function height(): number {
  const visible = window.visualViewport;
  if (!visible || !document.activeElement?.matches("input, textarea")) return 0;
  const covered = window.innerHeight - visible.height * visible.scale;
  return covered > BAR_HEIGHT ? Math.round(covered) : 0;
}

/** Browsers push the page up to show a field. Here the page itself lifts it, or it would rise twice. */
function pushBack() {
  const { offsetTop = 0, scale } = window.visualViewport ?? {};
  if (scale === 1 && offsetTop > 0 && height() > 0) document.documentElement.scrollIntoView();
}

export const browserKeyboard: KeyboardService = {
  height,
  onHeightChange(listener) {
    const end = new AbortController();
    let told = height();
    const tell = () => {
      pushBack();
      const now = height();
      if (now === told) return;
      told = now;
      listener(now);
    };
    window.visualViewport?.addEventListener("resize", tell, end);
    window.visualViewport?.addEventListener("scroll", pushBack, end);
    return () => end.abort();
  },
  hide() {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  },
};
