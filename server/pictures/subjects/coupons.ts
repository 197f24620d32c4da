import { sprout } from "../shapes";
import type { Pictures } from "../words";

/** A torn-off ticket. */
const ticket = (ground: string, line: string) => ({
  width: 690,
  height: 168,
  body: `<path fill="${ground}" d="M0 0h506a14 14 0 0 0 28 0h156v168H534a14 14 0 0 0-28 0H0z"/><path d="M520 24v120" stroke="${line}" stroke-width="2" stroke-dasharray="8 8"/>`,
});

/** Behind the head of a coupon's page. */
const warm = {
  width: 750,
  height: 360,
  body: `<path fill="#ee5a42" d="M0 0h750v360H0z"/><g fill="#f4775f"><circle cx="670" cy="40" r="150"/><circle cx="90" cy="330" r="110"/></g>`,
};

/** Behind what can be done with a coupon. */
const faintLogo = { width: 96, height: 96, body: `<g opacity=".5">${sprout}</g>` };

export const pictures: Pictures = [
  [/^logo-transparent/, () => faintLogo],
  [/^coupon-text-bg/, () => warm],
  [/^coupon-bg1/, () => ticket("#f0f2f1", "#d3d9d6")],
  [/^coupon-bg2/, () => ticket("#fdeeea", "#f8c9be")],
];
