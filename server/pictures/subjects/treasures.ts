/*
 * Draws the chests, gifts and backgrounds of the tasks and their rewards. The chest is kept as
 * separate pieces on one 160 by 160 field, and the list puts them together into closed, shining
 * and open ones; what is written later lies in front. The broad backgrounds and the title are
 * whole drawings of their own.
 */
import { thing } from "../art";
import { type Drawing, landscape } from "../shapes";
import type { Pictures } from "../words";

const square = (body: string): Drawing => ({ width: 160, height: 160, body });

/**
 * The pieces share coordinates: the box begins at y 82, where the lid's dome ends, so moving one
 * means moving the others.
 */
const box = `<path fill="#a8643a" d="M22 82h116v48a8 8 0 0 1-8 8H30a8 8 0 0 1-8-8z"/><path fill="#ffc445" d="M38 82h12v56H38zM110 82h12v56h-12z"/>`;
const lid = `<path fill="#c27a48" d="M22 82V62a34 34 0 0 1 34-34h48a34 34 0 0 1 34 34v20z"/><path fill="#ffc445" d="M38 82V40l12-10v52zM110 82V30l12 10v42zM22 76h116v10H22z"/>`;
/**
 * Reaches from y 70 to 98 across the seam at 82, so it has to be painted after box and lid.
 */
const lock = `<rect x="68" y="70" width="24" height="28" rx="6" fill="#ffe08a" stroke="#d99a1c" stroke-width="3"/><circle cx="80" cy="82" r="4" fill="#8a5a12"/>`;
const rays = `<g stroke="#ffb020" stroke-width="5" stroke-linecap="round"><path d="M14 30l10 8M80 6v12M146 30l-10 8"/></g>`;
const openLid = `<path fill="#c27a48" d="M30 60l10-34a10 10 0 0 1 10-8h60a10 10 0 0 1 10 8l10 34z"/><path fill="#7a4526" d="M26 60h108v24H26z"/>`;

/**
 * A size of 140 at 10, 10 leaves an even margin of 10; the opacity alone tells a gift still closed
 * to the member, .4, from a new one, 1.
 */
const gift = (opacity: number) =>
  square(`<g opacity="${opacity}">${thing("wrapped-gift", 10, 10, 140)}</g>`);

/** A morning meadow behind the tasks of the day. */
const meadow: Drawing = {
  width: 750,
  height: 620,
  body: `<defs><linearGradient id="m" x2="0" y2="1"><stop stop-color="#0f9d74"/><stop offset=".7" stop-color="#4fd0a5"/><stop offset="1" stop-color="#f3f7f5"/></linearGradient></defs><path fill="url(#m)" d="M0 0h750v620H0z"/><circle cx="648" cy="154" r="74" fill="#fff" opacity=".18"/><circle cx="560" cy="90" r="120" fill="#fff" opacity=".08"/>${thing("trophy", 590, 96, 116)}`,
};

/** The head of the list of a newcomer's tasks, and its title. */
const welcome: Drawing = {
  width: 750,
  height: 300,
  body: `<defs><linearGradient id="w" x2="0" y2="1"><stop stop-color="#14ab8e"/><stop offset="1" stop-color="#fff"/></linearGradient></defs><path fill="url(#w)" d="M0 0h750v300H0z"/>${thing("party-popper", 60, 120, 110)}${thing("wrapped-gift", 580, 120, 110)}`,
};
/**
 * White letters without a ground, meant to lie over a coloured picture.
 */
const title: Drawing = {
  width: 365,
  height: 90,
  body: `<text x="182" y="64" font-size="54" font-weight="700" font-family="sans-serif" fill="#fff" text-anchor="middle">新手任务</text>`,
};

/**
 * In the open chest the coin reaches down to y 92 and the box, painted last, begins at 82. It
 * hides the lowest 10 units, so the coin seems to lie inside. The plain treasure-chest pattern
 * also fits the two longer names and therefore stands after them for a search from the top.
 */
export const pictures: Pictures = [
  [/^my-redo-task-bg/, () => welcome],
  [/^my-redo-task-title/, () => title],
  [/^my-redo-task-bottom/, () => landscape(750, 200, 3)],
  [/^my-redo-task-meals/, () => square(thing("bento-box", 10, 10, 140))],
  [/^my-redo-task-body/, () => square(thing("straight-ruler", 10, 10, 140))],
  [/^treasure-chest-not-open/, () => square(box + lid + lock)],
  [/^treasure-chest-open/, () => square(`${openLid}${thing("coin", 56, 44, 48)}${box}`)],
  [/^treasure-chest/, () => square(rays + box + lid + lock)],
  [/^not-open-gift/, () => gift(0.4)],
  [/^gift-new/, () => gift(1)],
  [/^open-gift/, () => square(thing("confetti-ball", 14, 14, 132))],
  [/^life-record-bg/, () => meadow],
];
