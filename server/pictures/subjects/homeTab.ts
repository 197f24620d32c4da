/*
 * Gives the home tab two banners: a wordless one that is a single shared object, and a titled one
 * made anew at each call.
 */
import { titledBanner } from "../shapes";
import type { Pictures } from "../words";

/** A pale area for dark texts. */
const pale = {
  width: 650,
  height: 140,
  body: `<path fill="#e3f8ef" d="M0 0h650v140H0z"/><g fill="#bff0dc"><circle cx="600" cy="10" r="90"/><circle cx="430" cy="160" r="60"/></g>`,
};

export const pictures: Pictures = [
  [/^logistics-banner/, () => pale],
  [/^bean-market-banner/, () => titledBanner("coin", "营养豆商城", "打卡攒豆，好物随心换", 186)],
];
