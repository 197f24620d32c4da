import { banner, meal } from "../shapes";
import type { Pictures } from "../words";

export const pictures: Pictures = [
  [/^reduction-talent/, () => meal(0, ["poultry-leg", "tomato", "cooked-rice"])],
  [/^my-pulic-welfare-banner/, () => banner("handshake", 700, 300)],
  [/^serve-banner/, () => banner("green-salad", 700, 260)],
];
