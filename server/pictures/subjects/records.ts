/*
 * Draws the pictures of a member's records: kinds of stool, kinds of exercise and an evening sky.
 * The number in a name is an index from 0 into a list, so the order of both lists is part of the
 * naming and must stay as it is. A number past the end gets a plain shape or a running shoe.
 */
import { type Drawing, object } from "../shapes";
import type { Pictures } from "../words";

const sports = [
  "person-walking-light",
  "person-running-light",
  "person-cartwheeling-light",
  "person-in-lotus-position-light",
  "person-swimming-light",
  "person-biking-light",
  "person-lifting-weights-light",
  "basketball",
];

const brown = "#a8703a";
const dark = "#85552a";
/**
 * Has no fill of its own and takes the brown of the group that stool wraps around it, as the drops
 * do.
 */
const sausage = '<rect x="26" y="60" width="108" height="40" rx="20"/>';
/**
 * Spreads the marks over 84 units from x 40: four of them stand 21 apart, at 40, 61, 82 and 103,
 * which keeps them on the sausage, from 26 to 134. They need fill none, or the brown of the group
 * would fill their bends.
 */
const cracks = (count: number) =>
  Array.from(
    { length: count },
    (_, place) =>
      `<path d="M${40 + place * (84 / count)} 64l6 12-6 10" fill="none" stroke="${dark}" stroke-width="4"/>`,
  ).join("");
const drops = (places: [x: number, y: number, size: number][]) =>
  places.map(([x, y, size]) => `<circle cx="${x}" cy="${y}" r="${size}"/>`).join("");

/** From hard to watery, and none at last. */
const stools = [
  drops([
    [44, 64, 15],
    [80, 52, 14],
    [114, 68, 15],
    [62, 100, 14],
    [98, 102, 15],
  ]),
  drops([
    [42, 80, 22],
    [66, 74, 22],
    [92, 84, 22],
    [118, 78, 20],
  ]),
  sausage + cracks(4),
  '<path d="M24 92c10-34 34-40 58-28s40 4 52-10l6 22c-16 24-40 26-62 16s-34 0-42 14z"/>',
  drops([
    [50, 70, 20],
    [96, 62, 17],
    [80, 104, 21],
    [118, 98, 14],
  ]),
  '<path d="M30 92c-8-20 14-24 22-34s28-10 36 0 30 2 38 16 6 30-12 34-22 12-40 8-38-4-44-24z"/>',
  '<path d="M18 98c4-14 24-10 34-18s22 4 34-2 30-2 38 8 22 4 20 14-18 12-34 10-24 8-44 4-50 0-48-16z" opacity=".6"/>',
  `<circle cx="80" cy="80" r="38" fill="none" stroke="#98a39e" stroke-width="8"/><path d="M54 106l52-52" stroke="#98a39e" stroke-width="8"/>`,
];

/**
 * Kind 2 is the sausage with cracks, kind 7 the crossed circle; 8 or more gives the sausage
 * without cracks.
 */
const stool = (kind: number): Drawing => ({
  width: 160,
  height: 160,
  body: `<path fill="#f8efe4" d="M0 0h160v160H0z"/><g fill="${brown}">${stools[kind] ?? sausage}</g>`,
});

/** The sky behind the summary of a day. */
const dusk: Drawing = {
  width: 750,
  height: 1624,
  body: `<defs><linearGradient id="d" x2="0" y2="1"><stop stop-color="#2d5978"/><stop offset=".55" stop-color="#6f9bb0"/><stop offset="1" stop-color="#f0c9a4"/></linearGradient></defs><path fill="url(#d)" d="M0 0h750v1624H0z"/><circle cx="640" cy="160" r="44" fill="#fff3c4"/><g fill="#fff" opacity=".7"><circle cx="90" cy="190" r="4"/><circle cx="250" cy="120" r="3"/><circle cx="420" cy="180" r="4"/><circle cx="520" cy="90" r="3"/></g><path fill="#2d6a72" opacity=".6" d="M0 1330c190-90 330 60 520 0s160-60 230-40v334H0z"/><path fill="#1f5560" d="M0 1450c160-60 260 40 430 10s220-70 320-20v184H0z"/>`,
};

/**
 * Takes the whole first run of digits, so exercise-kind-12 gives 12 and not 1. Without digits it
 * gives 0, the first entry.
 */
const numberIn = (name: string) => Number(/\d+/.exec(name)?.[0] ?? 0);

export const pictures: Pictures = [
  [/^stool-/, (name) => stool(numberIn(name))],
  [/^exercise-kind-/, (name) => object(sports[numberIn(name)] ?? "running-shoe")],
  [/^yesterday-summary-bgimg/, () => dusk],
];
