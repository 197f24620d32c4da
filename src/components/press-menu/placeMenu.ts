interface Size {
  width: number;
  height: number;
}

/** Which of the menu's edges stand at the finger. Left out, those on whose other side is more room. */
export interface Anchor {
  x?: "left" | "middle" | "right";
  y?: "top" | "bottom";
}

/** The menu's upper left corner, in px of the screen that it never leaves. */
export function placeMenu(
  finger: { left: number; top: number },
  menu: Size,
  screen: Size,
  { x, y }: Anchor = {},
): { left: number; top: number } {
  const sides = { left: 0, middle: menu.width / 2, right: menu.width };
  const side = x ?? (finger.left > screen.width / 2 ? "right" : "left");
  const isAtBottom = y ? y === "bottom" : finger.top > screen.height / 2;
  return {
    left: within(finger.left - sides[side], screen.width - menu.width),
    top: within(finger.top - (isAtBottom ? menu.height : 0), screen.height - menu.height),
  };
}

const within = (place: number, most: number) => Math.max(0, Math.min(place, most));
