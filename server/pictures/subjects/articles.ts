import { banner, meal } from "../shapes";
import type { Pictures } from "../words";

export const pictures: Pictures = [
  [/^reduction-talent/, () => meal(2)],
  [/^serve-banner/, () => banner("green-salad", 700, 260)],
];
