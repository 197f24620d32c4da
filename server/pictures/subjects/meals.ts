import { meal, object, seedOf } from "../shapes";
import type { Pictures } from "../words";

const thingsIn = (name: string) => name.split("_").slice(1);

export const pictures: Pictures = [
  [/^planned-food_/, (name) => object(thingsIn(name)[0] ?? "")],
  [/^plate_/, (name) => meal(0, thingsIn(name))],
  [/clock-staple/, () => meal(0, ["cooked-rice"])],
  [/clock-meat/, () => meal(0, ["fish"])],
  [/clock-vegetables/, () => meal(0, ["broccoli"])],
  [/^meal|clock-whole|^dish/, (name) => meal(seedOf(name))],
];
