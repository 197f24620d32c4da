import { stackedPages } from "./pageStack";

export type SubWindowAnimation = "none" | "fade-in" | "fade-out";

/** The page nearest the top that declares the sub-window. */
const stateOf = (id: string) =>
  stackedPages()
    .reverse()
    .map((page) => page.view.subWindows[id])
    .find((state) => state !== undefined);

function turn(id: string, isShown: boolean, animation: SubWindowAnimation, duration: number) {
  const state = stateOf(id);
  if (state) Object.assign(state, { isShown, animation, duration });
}

export function showSubWindow(id: string, animation: SubWindowAnimation = "none", duration = 250) {
  turn(id, true, animation, duration);
}

export function hideSubWindow(id: string, animation: SubWindowAnimation = "none", duration = 250) {
  turn(id, false, animation, duration);
}
