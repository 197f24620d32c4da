import type { Ref } from "vue";
import { useClosing } from "@/platform/phone";

interface Sight {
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
    const observer = new IntersectionObserver(
      (changes) => {
        if (changes.at(-1)?.isIntersecting) onSight(hasLooked);
        hasLooked = Boolean(area()?.clientHeight); // 0 while another page covers it
      },
      { root: area(), rootMargin: `0px 0px ${reach}px` },
    );
    observer.observe(end.value);
    stop = untilClosed(() => observer.disconnect());
  };
}
