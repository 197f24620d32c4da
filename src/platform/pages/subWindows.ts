/*
 * Shows and hides sub-windows by writing into the state that a stacked page holds for them, while
 * the component that fills one gets its id and visibility by injection. Showing and hiding both
 * end in `turn`, which looks the state up anew at each call.
 */
import { inject, type ComputedRef, type InjectionKey } from "vue";
import { stackedPages } from "./pageStack";

export type SubWindowAnimation = "none" | "fade-in" | "fade-out" | "slide-out-bottom";

export const subWindowKey: InjectionKey<{ id: string; isShown: ComputedRef<boolean> }> =
  Symbol("subWindow");

/** The sub-window that the calling component fills. */
export function useSubWindow() {
  const subWindow = inject(subWindowKey);
  if (!subWindow) throw new Error("This component fills no sub-window");
  return subWindow;
}

/** The page nearest the top that declares the sub-window. */
const stateOf = (id: string) =>
  stackedPages()
    .reverse()
    .map((page) => page.view.subWindows[id])
    .find((state) => state !== undefined);

function turn(id: string, isShown: boolean, animation: SubWindowAnimation, duration: number) {
  // An id that no stacked page declares is passed over without an error. Otherwise the state
  // object is changed in place, not replaced.
  const state = stateOf(id);
  if (state) Object.assign(state, { isShown, animation, duration });
}

export function showSubWindow(id: string, animation: SubWindowAnimation = "none", duration = 250) {
  turn(id, true, animation, duration);
}

export function hideSubWindow(id: string, animation: SubWindowAnimation = "none", duration = 250) {
  turn(id, false, animation, duration);
}
