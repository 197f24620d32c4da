import { filled, line, thing } from "./art";

/** A drawing of its own size, as the inside of an SVG. */
export interface Drawing {
  width: number;
  height: number;
  body: string;
}

export const toSvg = ({ width, height, body }: Drawing, shown = { width, height }) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${shown.width}" height="${shown.height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">${body}</svg>`;

const square = (size: number, body: string): Drawing => ({ width: size, height: size, body });

/** A drawing within another one. */
export const placed = ({ height, body }: Drawing, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / height})">${body}</g>`;

/**
 * What a picture shows by its width on the screen, each up to so many px: a list shows it small, and
 * no more of it than its middle.
 */
export const byWidth = (...views: [below: number, body: string][]) =>
  views
    .map(([below, body], place) => {
      const from = views[place - 1]?.[0] ?? 0;
      return `<style>.v${place}{display:none}@media (min-width:${from}px) and (max-width:${below - 0.01}px){.v${place}{display:inline}}</style><g class="v${place}">${body}</g>`;
    })
    .join("");

/** A number that is always the same for the same name: it varies what has no name of its own. */
export function seedOf(name: string): number {
  let seed = 7;
  for (const letter of name) seed = (seed * 31 + letter.charCodeAt(0)) % 10007;
  return seed;
}

const pick = <Item>(items: [Item, ...Item[]], seed: number): Item =>
  items[seed % items.length] ?? items[0];

const gradient = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

export const icon = (name: string, colour: string) => square(96, line(name, 12, 12, 72, colour));

export const filledIcon = (name: string, colour: string) =>
  square(96, filled(name, 12, 12, 72, colour));

/** A round mark with a white sign in it. */
export const badge = (name: string, colour: string) =>
  square(96, `<circle cx="48" cy="48" r="46" fill="${colour}"/>${line(name, 24, 24, 48, "#fff")}`);

export const object = (name: string) => square(160, thing(name, 10, 10, 140));

export const bathroomScale = () =>
  square(
    160,
    `<rect x="14" y="14" width="132" height="132" rx="30" fill="#4fb3e8"/><path fill="#eaf7fe" d="M36 78a44 44 0 0 1 88 0z"/><path d="M80 74l18-24" stroke="#e8453c" stroke-width="7" stroke-linecap="round"/><path d="M44 112h24M92 112h24" stroke="#2a86b8" stroke-width="9" stroke-linecap="round"/>`,
  );

/** One Chinese character on a red diamond, as it hangs on doors at New Year. */
export const doorSign = (character: string) =>
  square(
    160,
    `<path d="M80 6l74 74-74 74L6 80z" fill="#e8453c" stroke="#f9c23c" stroke-width="5"/><text x="80" y="104" font-size="66" font-family="serif" font-weight="700" text-anchor="middle" fill="#ffe08a">${character}</text>`,
  );

const skins: [string, ...string[]] = ["#dff6ed", "#fdeee0", "#e6f0fd", "#fbe9ef", "#f0eefc"];

export const portrait = (person: string, seed: number) =>
  square(
    200,
    `<path fill="${pick(skins, seed)}" d="M0 0h200v200H0z"/>${thing(person, 24, 30, 152)}`,
  );

const foods: [string[], ...string[][]] = [
  ["cooked-rice", "broccoli", "shrimp"],
  ["egg", "avocado", "bread"],
  ["fish", "leafy-green", "tomato"],
  ["poultry-leg", "carrot", "ear-of-corn"],
  ["green-salad", "egg", "blueberries"],
  ["bowl-with-spoon", "banana", "glass-of-milk"],
];

/** A laid plate, seen from above. */
export function meal(seed: number, course = pick(foods, seed)): Drawing {
  const [main = "cooked-rice", ...sides] = course;
  const dishes = sides.length
    ? thing(main, 210, 150, 180) +
      sides.map((side, place) => thing(side, 175 + place * 130, 310, 120)).join("")
    : thing(main, 180, 180, 240);
  return square(
    600,
    `<defs>${gradient("t", "#f6eadb", "#ead7bf")}</defs><path fill="url(#t)" d="M0 0h600v600H0z"/><ellipse cx="300" cy="316" rx="236" ry="232" fill="#b99f80" opacity=".25"/><circle cx="300" cy="300" r="232" fill="#fff"/><circle cx="300" cy="300" r="182" fill="#f7faf9" stroke="#e6efec" stroke-width="3"/>${dishes}`,
  );
}

type Sky = [top: string, horizon: string, far: string, middle: string, near: string];

const skies: [Sky, ...Sky[]] = [
  ["#c9f2e3", "#f3fcf8", "#8fdcc0", "#4fc79d", "#22bfa3"],
  ["#ffe7cf", "#fff8ef", "#bfe6c9", "#7fd0a8", "#3fb98c"],
  ["#d6ebff", "#f5fbff", "#a9e0d0", "#62cbaa", "#1fb08c"],
];

/** Hills under a morning sun, wide or high; `extra` stands in front. */
export function landscape(width: number, height: number, seed: number, extra = ""): Drawing {
  const [top, horizon, far, middle, near] = pick(skies, seed);
  const hill = (level: number, swing: number, fill: string) => {
    const y = height * level;
    const rise = height * swing;
    return `<path fill="${fill}" d="M0 ${y}C${width * 0.25} ${y - rise} ${width * 0.45} ${y + rise} ${width * 0.7} ${y}S${width} ${y - rise / 2} ${width} ${y}V${height}H0z"/>`;
  };
  return {
    width,
    height,
    body: `<defs>${gradient("s", top, horizon)}</defs><path fill="url(#s)" d="M0 0h${width}v${height}H0z"/><circle cx="${width * (0.2 + (seed % 5) / 8)}" cy="${height * 0.34}" r="${Math.min(width, height) * 0.12}" fill="#fff3c4"/>${hill(0.62, 0.14, far)}${hill(0.74, -0.12, middle)}${hill(0.88, 0.08, near)}${extra}`,
  };
}

/** A calm area for texts to stand on, with a thing at its right end; cut to a square, the thing alone. */
export function banner(name: string | undefined, width = 700, height = 240, texts = ""): Drawing {
  const size = height * 0.68;
  const thingAt = (x: number) => (name ? thing(name, x, height * 0.16, size) : "");
  const middle = thingAt((width - size) / 2);
  const views = byWidth(
    [280, middle],
    [800, thingAt(width - height * 0.86) + texts],
    [9999, middle],
  );
  return {
    width,
    height,
    body: `<defs>${gradient("b", "#14a086", "#008a58")}</defs><path fill="url(#b)" d="M0 0h${width}v${height}H0z"/><g fill="#fff" opacity=".12"><circle cx="${width * 0.86}" cy="${height * 0.2}" r="${height * 0.62}"/><circle cx="${width * 0.66}" cy="${height * 1.1}" r="${height * 0.46}"/></g>${views}`,
  };
}

/** A banner that says what it is about. */
export function titledBanner(name: string | undefined, title = "", line = "", height = 280) {
  const middle = height / 2;
  const texts = `<g fill="#fff" font-family="sans-serif"><text x="48" y="${middle - 10}" font-size="40" font-weight="700">${title}</text><text x="48" y="${middle + 44}" font-size="25" opacity=".9">${line}</text></g>`;
  return banner(name, 700, height, texts);
}

/** The app's sign: a sprout on the main colour. */
export const sprout = `<path d="M49 78V50" stroke="#fff" stroke-width="7" stroke-linecap="round"/><path fill="#fff" d="M47 54C24 54 18 40 18 26c18 0 29 9 29 28z"/><path fill="#d5fbe9" d="M51 46c0-17 11-26 28-26 0 15-7 26-28 26z"/>`;

export const logo: Drawing = square(
  96,
  `<defs>${gradient("l", "#2fd7a4", "#00c179")}</defs><rect width="96" height="96" rx="22" fill="url(#l)"/>${sprout}`,
);

/** A bathroom scale, seen from above. */
export const bodyScale: Drawing = square(
  160,
  `<rect x="14" y="14" width="132" height="132" rx="30" fill="#22bfa3"/><rect x="24" y="24" width="112" height="112" rx="22" fill="#d9f7ee"/><path d="M46 66a36 36 0 0 1 68 0z" fill="#fff" stroke="#22bfa3" stroke-width="5"/><path d="M80 64l12-18" stroke="#ff7a59" stroke-width="5" stroke-linecap="round"/><rect x="52" y="84" width="20" height="40" rx="10" fill="#a8e8d5"/><rect x="88" y="84" width="20" height="40" rx="10" fill="#a8e8d5"/>`,
);

/** An empty glass; the page fills it and lets a wave stand on the water. */
export const cup: Drawing = {
  width: 240,
  height: 255,
  body: `<path d="M12 8h216l-14 216a28 28 0 0 1-28 26H54a28 28 0 0 1-28-26z" fill="#eef8fc" stroke="#bfe3f2" stroke-width="6"/><path d="M38 40l8 150" stroke="#fff" stroke-width="10" stroke-linecap="round"/>`,
};

export const wave: Drawing = {
  width: 480,
  height: 40,
  body: `<path fill="#5cc3e8" d="M0 24C60 -4 90 -4 160 16s120 20 180 0 100-16 140 4v20H0z"/>`,
};
