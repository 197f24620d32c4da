/*
 * Builds SVG drawings about the body as strings, without any state. `person`, `words` and `bar`
 * give pieces of markup, and `sheet` puts them on a pale card. The exported layouts divide a card
 * 666 wide evenly among their entries, so more entries make narrower columns. `body` alone stands
 * without a card.
 */
import { thing } from "./art";
import type { Drawing } from "./shapes";

/**
 * Callers name a tone and not a colour, so a level in a bar and a person of the same tone match.
 */
const tones = { low: "#58b0f5", good: "#22bf86", high: "#ffb84d", bad: "#f2686c" };
type Tone = keyof typeof tones;

/** A person seen from the front; `girth` 1 is slender. */
const person = (x: number, y: number, height: number, colour: string, girth = 1) => {
  // Half the width of the trunk. Girth widens the trunk and the legs and moves the arms outwards,
  // while the head and the thickness of the arms stay the same.
  const half = 37 * girth;
  const limb = (way: string, width: number) =>
    `<path d="${way}" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" fill="none"/>`;
  // Drawn around x = 0 in a frame 560 high and then scaled, so `x` is the middle of the person and
  // `y` the top. With girth 1 the shoulders run from -49 to 49 and the hips from -39 to 39. A
  // change to one end of the trunk's path needs the same at the other, or the person leans.
  return `<g transform="translate(${x} ${y}) scale(${height / 560})"><circle cx="0" cy="44" r="38" fill="${colour}"/>${limb("M0 80v30", 30)}<path fill="${colour}" d="M${-half - 12} 128q0-26 26-26h${2 * half - 28}q26 0 26 26l-10 172h${-2 * half - 4}z"/>${limb(`M${-half - 2} 124l-22 112-6 82`, 28)}${limb(`M${half + 2} 124l22 112 6 82`, 28)}${limb(`M${-half / 2} 290l-4 132-2 114`, 34 * girth)}${limb(`M${half / 2} 290l4 132 2 114`, 34 * girth)}</g>`;
};

export const body = (colour: string): Drawing => ({
  width: 240,
  height: 570,
  body: person(120, 4, 560, colour),
});

/**
 * `x` is the middle of the text and `y` its baseline.
 */
const words = (x: number, y: number, size: number, text: string, colour = "#222", weight = 400) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${colour}" text-anchor="middle" font-family="sans-serif">${text}</text>`;

const sheet = (width: number, height: number, inside: string): Drawing => ({
  width,
  height,
  body: `<rect width="${width}" height="${height}" rx="24" fill="#effaf5"/>${inside}`,
});

/** The levels of a figure as a bar; `bounds` stand between them. */
const bar = (x: number, y: number, width: number, levels: [string, Tone][], bounds: string[]) => {
  // Three levels take two bounds: a bound stands at the right end of the level with the same
  // index. With a width of 520 and four levels a part is 130, so from x = 110 the first bound is
  // at 240.
  const part = width / levels.length;
  return levels
    .map(([name, tone], place) => {
      const left = x + place * part;
      // The last level usually has no bound, and its missing entry draws nothing.
      const bound = bounds[place] ? words(left + part, y - 16, 24, bounds[place], "#6b7671") : "";
      // The 3 taken off at either side leaves a gap of 6 between neighbours.
      return `<rect x="${left + 3}" y="${y}" width="${part - 6}" height="26" rx="13" fill="${tones[tone]}"/>${words(left + part / 2, y + 66, 26, name)}${bound}`;
    })
    .join("");
};

/** A low picture: what a figure means, on one scale or on two. */
export const scale = (
  title: string,
  sign: string,
  rows: { of?: string; levels: [string, Tone][]; bounds: string[] }[],
): Drawing =>
  sheet(
    666,
    348,
    `${words(333, 58, 32, title, "#222", 700)}${thing(sign, 566, 20, 60)}${rows
      .map(({ of, levels, bounds }, place) => {
        const y = rows.length > 1 ? 128 + place * 120 : 190;
        return `${of ? words(58, y + 24, 26, of) : ""}${bar(of ? 110 : 40, y, of ? 520 : 586, levels, bounds)}`;
      })
      .join("")}`,
  );

/** A tall picture: people side by side, each over a word. */
export const people = (
  title: string,
  figures: { name: string; says?: string; tone: Tone; girth: number }[],
): Drawing => {
  // Four figures get 166.5 each, with their middles from 83.25 to 582.75.
  const part = 666 / figures.length;
  // More than three people are drawn smaller and start lower. Their frames end at 520 instead of
  // 540, both above the names at 596.
  const isCrowd = figures.length > 3;
  return sheet(
    666,
    690,
    `${words(333, 70, 34, title, "#222", 700)}${figures
      .map(({ name, says = "", tone, girth }, place) => {
        const x = part * (place + 0.5);
        return `${person(x, isCrowd ? 190 : 130, isCrowd ? 330 : 410, tones[tone], girth)}${words(x, 596, isCrowd ? 25 : 30, name, "#222", 700)}${words(x, 640, isCrowd ? 22 : 24, says, "#6b7671")}`;
      })
      .join("")}`,
  );
};

/** A low picture: the parts of a whole, or what helps, each under its sign. */
export const signs = (title: string, parts: { sign: string; name: string }[]): Drawing => {
  // Three parts get 222 each, with circles at 111, 333 and 555. A circle is 132 wide, so up to
  // five fit side by side without overlapping. A sign of 84 is moved by 42 to sit in the middle of
  // its circle.
  const part = 666 / parts.length;
  return sheet(
    666,
    348,
    `${words(333, 62, 32, title, "#222", 700)}${parts
      .map(
        ({ sign, name }, place) =>
          `<circle cx="${part * (place + 0.5)}" cy="180" r="66" fill="#fff"/>${thing(sign, part * (place + 0.5) - 42, 138, 84)}${words(part * (place + 0.5), 296, 26, name)}`,
      )
      .join("")}`,
  );
};
