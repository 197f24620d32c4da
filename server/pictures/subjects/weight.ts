import { bodyScale } from "../shapes";
import type { Pictures } from "../words";

export const pictures: Pictures = [
  [/(^|-)(weight|balance)(-?icon\d?)?$|vip-clock|scale/, () => bodyScale],
];
