import type { Ref } from "vue";
import { useClosing } from "@/platform/phone";

export interface Sight {
  /** What scrolls. */
  area: () => HTMLElement | null;
  /** Stands at the end. */
  end: Readonly<Ref<HTMLElement | null>>;
  /** How far below the screen the end counts as seen, in px. */
  reach: number;
}

/**
 * Gives a function that begins to look, and from then on tells each time the end comes into sight:
 * at once where it stands there already, with `hasScrolled` false.
 */
export function useEndInSight(
  { area, end, reach }: Sight,
  onSight: (hasScrolled: boolean) => void,
): () => void {
  const untilClosed = useClosing();
  let stop = () => {};

  return function look() {
    stop();
    if (!end.value) return;
    let hasLooked = false;
    let isInSight = false;
    const observer = new IntersectionObserver(
      (changes) => {
        isInSight = changes.at(-1)?.isIntersecting ?? false;
        if (isInSight) onSight(hasLooked);
        hasLooked = Boolean(area()?.clientHeight); // 0 while another page covers it
      },
      { root: area(), rootMargin: `0px 0px ${reach}px` },
    );
    observer.observe(end.value);

    // An end that was in sight from the beginning is reached by scrolling on.
    const scrolled = area();
    let top = scrolled?.scrollTop ?? 0;
    const scrollOn = () => {
      const isDown = (scrolled?.scrollTop ?? 0) > top;
      top = scrolled?.scrollTop ?? 0;
      if (!isDown || !isInSight) return;
      scrolled?.removeEventListener("scroll", scrollOn);
      onSight(true);
    };
    scrolled?.addEventListener("scroll", scrollOn, { passive: true });

    stop = untilClosed(() => {
      observer.disconnect();
      scrolled?.removeEventListener("scroll", scrollOn);
    });
  };
}
