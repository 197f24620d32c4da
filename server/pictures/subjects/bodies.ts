import type { Drawing } from "../shapes";
import type { Pictures } from "../words";

/** A body from the shoulders to the thighs, in a square of 200. */
const torso = (skin: string, dress: string) =>
  `<g stroke="${skin}" stroke-width="17" stroke-linecap="round"><path d="M50 32Q36 70 33 112M150 32q14 38 17 80"/></g><path fill="${skin}" d="M62 14q38 12 76 0l16 12q-12 36-26 60 10 20 15 42l-5 72h-33l-5-48-5 48H62l-5-72q5-22 15-42-14-24-26-60z"/><path fill="${dress}" d="M66 30q34 22 68 0-4 32-8 44H74q-4-12-8-44zM59 116h82l2 14-41 26h-4l-41-26z"/>`;

type Band = [x: number, y: number, width: number, turn: number];
/** Where the tape lies. */
const places = {
  waist: [100, 87, 32, 0],
  belly: [100, 104, 38, 0],
  hips: [100, 126, 46, 0],
  thigh: [121, 160, 21, 0],
  arm: [159, 66, 13, -14],
} satisfies Record<string, Band>;
type Place = keyof typeof places;

const tape = (place: Place, colour: string, slant = 0) => {
  const [x, y, width, turn] = places[place];
  return `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="6" fill="none" stroke="${colour}" stroke-width="6" transform="rotate(${turn + slant} ${x} ${y})"/>`;
};

const girth = (place: Place): Drawing => ({
  width: 200,
  height: 200,
  body: torso("#f3cdb4", "#bfe9dc") + tape(place, "#00a96a"),
});

const guide = (place: Place, isWrong: boolean): Drawing => ({
  width: 750,
  height: 420,
  body: `<path fill="${isWrong ? "#fdecec" : "#e3f6ee"}" d="M0 0h750v420H0z"/><g transform="translate(175 10) scale(2)">${torso("#f3cdb4", "#fff")}${tape(place, isWrong ? "#d4373d" : "#00a96a", isWrong ? 16 : 0)}</g>`,
});

const guides: Place[] = ["waist", "belly", "hips", "arm", "thigh"];

/** A whole figure before a wall; `slim` narrows it. */
const figure = (isSide: boolean, wall: string, slim = 1): Drawing => ({
  width: 300,
  height: 400,
  body: `<path fill="${wall}" d="M0 0h300v400H0z"/><path fill="#000" opacity=".06" d="M0 350h300v50H0z"/><g transform="translate(150 0) scale(${(isSide ? 0.62 : 1) * slim} 1) translate(-100 70)"><circle cx="100" cy="-22" r="${isSide ? 26 : 22}" fill="#4b3a33"/><circle cx="${isSide ? 108 : 100}" cy="-16" r="17" fill="#f3cdb4"/><path d="M93 0h14v20H93z" fill="#f3cdb4"/>${torso("#f3cdb4", "#3b8f7a")}<path d="M62 196h33l-4 96H70zM105 196h33l-8 96h-21z" fill="#f3cdb4"/></g>`,
});

export const pictures: Pictures = [
  [/^waistline-example/, () => girth("waist")],
  [/^hips-example/, () => girth("hips")],
  [/^thigh-example/, () => girth("thigh")],
  [/^arm-example/, () => girth("arm")],
  [
    /^measure-(right|wrong)-\d/,
    (name) => guide(guides[Number(name.at(-1)) - 1] ?? "waist", name.includes("wrong")),
  ],
  [/^body-picture-(front|side)-example/, (name) => figure(name.includes("side"), "#eaf3ef")],
  [
    /^body-photo-(front|side)-\d/,
    (name) => figure(name.includes("side"), "#dfe6ee", 1.12 - Number(name.at(-1)) / 40),
  ],
];
