/**
 * SVG path data for the built-in icons; the round ones share this circle of radius 9.5 around the
 * middle, 12,12.
 */
const ring = "M12 2.5a9.5 9.5 0 1 0 0 19 9.5 9.5 0 0 0 0-19";
const cross = `${ring}M8.5 8.5l7 7M15.5 8.5l-7 7`;

/** Lines on a square of 24. */
export const iconPaths = {
  success: `${ring}M7.5 12.5l3 3 6-6.5`,
  info: `${ring}M12 11v5.5M12 7.5v.01`,
  warn: `${ring}M12 7v6M12 16.5v.01`,
  clear: cross,
  cancel: cross,
  minus: `${ring}M8 12h8`,
  more: "M9.5 6l6 6-6 6",
  done: "M6 12.5l4 4 8-9",
};
export type SysIconName = keyof typeof iconPaths;
