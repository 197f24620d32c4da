/*
 * Gives the surveys their heads, signs and backgrounds, mostly from shared shapes. Only the sky
 * and the wordmark are drawn here, as constants.
 */
import { badge, banner, type Drawing, icon, object } from "../shapes";
import type { Pictures } from "../words";

/**
 * Two stops have the same blue, so the colour stays even down to .6 of the height, 372 of 620, and
 * only then fades to the pale edge.
 */
const sky: Drawing = {
  width: 750,
  height: 620,
  body: `<defs><linearGradient id="k" x2="0" y2="1"><stop stop-color="#4a8fc4"/><stop offset=".6" stop-color="#4a8fc4"/><stop offset="1" stop-color="#eef6fc"/></linearGradient></defs><path fill="url(#k)" d="M0 0h750v620H0z"/><g fill="#fff" opacity=".12"><circle cx="640" cy="90" r="150"/><circle cx="90" cy="330" r="110"/></g>`,
};

const wordmark: Drawing = {
  width: 290,
  height: 96,
  body: `<text x="145" y="72" font-size="72" font-weight="700" font-family="sans-serif" text-anchor="middle" fill="#00a96a">Tarvina</text>`,
};

/**
 * A round tick belongs to the -s- names and a square one to -m-, in the same green. The two survey
 * signs are white and need a darker ground.
 */
export const pictures: Pictures = [
  [/^question-naire-logo/, () => banner("memo", 750, 420)],
  [/^question-naire-s-select/, () => icon("circle-check", "#00804f")],
  [/^question-naire-m-select/, () => icon("square-check", "#00804f")],
  [/^logo-title/, () => wordmark],
  [/^question-success/, () => badge("check", "#00c179")],
  [/^survey-preview-head/, () => object("memo")],
  [/^survey-women/, () => icon("venus", "#fff")],
  [/^survey-man/, () => icon("mars", "#fff")],
  [/^my-customer-satisfaction-bg/, () => sky],
  [/^satisfaction-survey-popup/, () => object("party-popper")],
];
