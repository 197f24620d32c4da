import { thing } from "../art";
import { bodyScale, type Drawing } from "../shapes";
import type { Pictures } from "../words";

const part = (drawing: Drawing, x: number, y: number, size: number) =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 ${drawing.width} ${drawing.height}">${drawing.body}</svg>`;

/** The head of a card that goes on in white. */
const scaleHead: Drawing = {
  width: 612,
  height: 240,
  body: `<defs><linearGradient id="h" x2="0" y2="1"><stop stop-color="#c8f1e2"/><stop offset="1" stop-color="#fff"/></linearGradient></defs><path fill="url(#h)" d="M0 0h612v240H0z"/><circle cx="306" cy="130" r="96" fill="#fff" opacity=".7"/>${part(bodyScale, 231, 55, 150)}`,
};

/** For whoever has reached the target weight. A button covers its lower part. */
const celebration = (prize: string): Drawing => ({
  width: 612,
  height: 760,
  body: `<defs><linearGradient id="c" x2="0" y2="1"><stop stop-color="#ffe9b8"/><stop offset=".55" stop-color="#fff8e6"/><stop offset="1" stop-color="#fff"/></linearGradient></defs><path fill="url(#c)" d="M0 0h612v760H0z"/>${[30, 90, 150, 210, 270, 330].map((turn) => `<path d="M306 270L270 -60h72z" fill="#fff" opacity=".5" transform="rotate(${turn} 306 270)"/>`).join("")}${thing(prize, 186, 130, 240)}${thing("party-popper", 60, 330, 100)}${thing("confetti-ball", 452, 330, 100)}<g text-anchor="middle" font-family="sans-serif"><text x="306" y="490" font-size="50" font-weight="700" fill="#b25e00">恭喜达成目标体重</text><text x="306" y="548" font-size="28" fill="#8a6d3b">每一次坚持，都算数</text></g>`,
});

export const pictures: Pictures = [
  [/^confirm-origin-weight-bg$/, () => scaleHead],
  [/^reach-target-weight-bg$/, () => celebration("trophy")],
  [/^first-reach-target-bg$/, () => celebration("sports-medal")],
  [/(^|-)(weight|balance)(-?icon\d?)?$|vip-clock|scale/, () => bodyScale],
];
