import { badge, banner, icon } from "../shapes";
import type { Pictures } from "../words";

export const pictures: Pictures = [
  [/^question-naire-logo/, () => banner("memo", 750, 420)],
  [/^question-naire-s-select/, () => icon("circle-check", "#00804f")],
  [/^question-naire-m-select/, () => icon("square-check", "#00804f")],
  [/^question-success/, () => badge("check", "#00c179")],
];
