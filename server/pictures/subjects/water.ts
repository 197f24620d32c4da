import { cup, wave } from "../shapes";
import type { Pictures } from "../words";

export const pictures: Pictures = [
  [/cup-wave/, () => wave],
  [/cup-bg/, () => cup],
];
