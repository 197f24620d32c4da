/*
 * Draws the people and their certificates. Where a picture may show one of several faces or tints,
 * the seed of its name picks it, so no table of names is needed.
 */
import { thing } from "../art";
import { badge, portrait, seedOf } from "../shapes";
import type { Pictures } from "../words";

const women = ["woman-light", "woman-office-worker-light", "woman-curly-hair-light", "girl-light"];
const men = ["man-light", "man-office-worker-light", "man-curly-hair-light"];
/**
 * The remainder keeps the index inside the list; the same seed also goes on to portrait.
 */
const person = (people: string[], name: string) =>
  portrait(people[seedOf(name) % people.length] ?? "person-light", seedOf(name));

/**
 * Only a name that ends in -d2 or -d4 counts: head-dietitian-d2 is a man, head-dietitian-d12 a
 * woman.
 */
const menAmongDietitians = /-d[24]$/;

/** A framed sheet with a seal. */
const certificate = (name: string) => {
  const tint = ["#f4fbf8", "#fdf8ec", "#f3f7fd", "#fbf3f6"][seedOf(name) % 4];
  // The last line, at 256, is 180 long instead of 360, like the end of a paragraph.
  const lines = [196, 226, 256]
    .map((y) => `<path d="M130 ${y}h${y === 256 ? 180 : 360}" stroke="#b9c6c1" stroke-width="8"/>`)
    .join("");
  const title = `<text x="310" y="140" font-size="54" font-family="serif" font-weight="700" text-anchor="middle" fill="#a9781f">资格证书</text>`;
  return {
    width: 620,
    height: 440,
    body: `<path fill="${tint}" d="M0 0h620v440H0z"/><path fill="none" stroke="#d9b25f" stroke-width="10" d="M26 26h568v388H26z"/>${title}${lines}${thing("sports-medal", 430, 270, 110)}`,
  };
};

/**
 * head-dietitian-d2 also matches the wider head-dietitian pattern below, so the one with -d has to
 * come first in a search from the top.
 */
export const pictures: Pictures = [
  [/^certificate/, certificate],
  [/dietitian-cert-kx/, () => badge("award", "#f0a020")],
  [
    /head-dietitian-d/,
    (name) =>
      portrait(
        `${menAmongDietitians.test(name) ? "man" : "woman"}-health-worker-light`,
        seedOf(name),
      ),
  ],
  [/dietitian-head|head-dietitian|^chief/, () => portrait("woman-health-worker-light", 0)],
  [/head-woman/, (name) => person(women, name)],
  [/head-man/, (name) => person(men, name)],
  [/body-picture/, () => portrait("woman-standing-light", 1)],
];
