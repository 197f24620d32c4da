import type { Pictures } from "../words";

/** A torn-off ticket. */
const ticket = (ground: string, line: string) => ({
  width: 690,
  height: 168,
  body: `<path fill="${ground}" d="M0 0h690v168H0z"/><path d="M520 24v120" stroke="${line}" stroke-width="2" stroke-dasharray="8 8"/><g fill="#fff"><circle cx="520" cy="0" r="14"/><circle cx="520" cy="168" r="14"/></g>`,
});

export const pictures: Pictures = [
  [/^coupon-bg1/, () => ticket("#f0f2f1", "#d3d9d6")],
  [/^coupon-bg2/, () => ticket("#fdeeea", "#f8c9be")],
];
