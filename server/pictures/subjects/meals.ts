import { meal, seedOf } from "../shapes";
import type { Pictures } from "../words";

export const pictures: Pictures = [
  [/clock-staple/, () => meal(0, ["cooked-rice"])],
  [/clock-meat/, () => meal(0, ["fish"])],
  [/clock-vegetables/, () => meal(0, ["broccoli"])],
  [/^meal|clock-whole|^dish/, (name) => meal(seedOf(name))],
];
