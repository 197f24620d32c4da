const UNITS = 750;

/** On a window wider than any phone, the app stands as one phone-sized column. */
const WIDE_WINDOW = 600;
const PHONE = { width: 390, height: 844 };

/** Size of the app's own screen in px. */
export function screenSize(): { width: number; height: number } {
  const { innerWidth, innerHeight } = window;
  if (innerWidth < WIDE_WINDOW) return { width: innerWidth, height: innerHeight };
  return { width: PHONE.width, height: Math.min(innerHeight, PHONE.height) };
}

/** Layout units in px. */
export function rpx(units: number): number {
  return (units * screenSize().width) / UNITS;
}

/** Gives the style sheets the app's size, and keeps it true when the window changes. */
export function followScreenSize() {
  const apply = () => {
    const { width, height } = screenSize();
    const { style } = document.documentElement;
    style.setProperty("--app-width", `${width}px`);
    style.setProperty("--app-height", `${height}px`);
    style.setProperty("--rpx", `${width / UNITS}px`);
  };
  apply();
  window.addEventListener("resize", apply);
}
