import { thing } from "../art";
import { type Drawing, object } from "../shapes";
import type { Pictures } from "../words";

const card = (body: string): Drawing => ({ width: 204, height: 268, body });

const back = card(
  `<rect width="204" height="268" rx="20" fill="#f0503c"/><rect x="12" y="12" width="180" height="244" rx="14" fill="none" stroke="#ffd9a0" stroke-width="4"/><circle cx="102" cy="134" r="56" fill="#ffd9a0"/>${thing("wrapped-gift", 66, 98, 72)}`,
);
const face = card(
  `<rect x="2" y="2" width="200" height="264" rx="20" fill="#fff6e5" stroke="#ffcf8c" stroke-width="4"/>`,
);

const game: Drawing = {
  width: 750,
  height: 480,
  body: `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#f9692a"/><stop offset="1" stop-color="#ffa35c"/></linearGradient></defs><path fill="url(#g)" d="M0 0h750v480H0z"/><g fill="#fff" opacity=".12"><circle cx="90" cy="380" r="150"/><circle cx="660" cy="120" r="180"/></g>${thing("party-popper", 70, 170, 130)}${thing("wrapped-gift", 290, 130, 190)}${thing("coin", 540, 240, 100)}`,
};

const fragment: Drawing = {
  width: 160,
  height: 160,
  body: `<path fill="#ffe9c4" d="M0 0h160v160H0z"/>${thing("puzzle-piece", 20, 20, 120)}`,
};

export const pictures: Pictures = [
  [/^flod$/, () => back],
  [/^flod-bg-open/, () => face],
  [/^flop-gb/, () => game],
  [/^no-flod-count/, () => object("pensive-face")],
  [/^sport-plan$/, () => object("running-shoe")],
  [/^dong$/, () => fragment],
];
