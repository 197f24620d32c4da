import { badge, banner, icon, object } from "../shapes";
import type { Pictures } from "../words";

export const pictures: Pictures = [
  [/^question-naire-logo/, () => banner("memo", 750, 420)],
  [/^question-naire-s-select/, () => icon("circle-check", "#00804f")],
  [/^question-naire-m-select/, () => icon("square-check", "#00804f")],
  [/^question-success/, () => badge("check", "#00c179")],
  [/^survey-preview-head/, () => object("memo")],
  [/^survey-women/, () => icon("venus", "#fff")],
  [/^survey-man/, () => icon("mars", "#fff")],
  [/^my-customer-satisfaction-bg/, () => banner(undefined, 750, 540)],
  [/^satisfaction-survey-popup/, () => object("party-popper")],
];
