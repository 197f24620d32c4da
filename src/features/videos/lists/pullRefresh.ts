import type { Ref } from "vue";
import { rpx } from "@/platform/layout";

/** A list that has scrolled further than this isn't at its top, in px. */
const NEAR_TOP = 30;

/** How far a pull has to go, in px. */
export const refreshPull = () => rpx(200);

/**
 * Attributes that let a finger pull a list down from its top to begin it anew. `refreshLoop` is how
 * far it has pulled, in px; a pull that went far enough stands there until `refresh` has ended.
 */
export function pullRefresh(
  area: Readonly<Ref<HTMLElement | null>>,
  refreshLoop: Ref<number>,
  refresh: () => Promise<unknown>,
) {
  let touchStartHeight: number | undefined;
  let isRefreshing = false;
  const isScrollToTop = () => (area.value?.scrollTop ?? 0) <= NEAR_TOP;

  async function letGo() {
    if (touchStartHeight === undefined) return;
    touchStartHeight = undefined;
    if (refreshLoop.value >= refreshPull()) {
      isRefreshing = true;
      await refresh();
      isRefreshing = false;
    }
    refreshLoop.value = 0;
  }

  return {
    onTouchstartPassive({ touches: [finger] }: TouchEvent) {
      touchStartHeight = isScrollToTop() && !isRefreshing ? finger?.pageY : undefined;
    },
    onTouchmovePassive({ touches: [finger] }: TouchEvent) {
      if (touchStartHeight === undefined || !finger) return;
      refreshLoop.value = isScrollToTop() ? Math.max(0, finger.pageY - touchStartHeight) : 0;
    },
    onTouchend: letGo,
    onTouchcancel: letGo,
  };
}
