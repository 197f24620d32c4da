/*
 * Draws what goes with exercise plans: offers, tinted tiles, plan cards, a tall background and the
 * outline of a body. For tiles and cards a digit in the picture's name becomes a place counted
 * from 1, which picks the colour and, on a card, also the person. The background and the outline
 * are built once, when the module loads, and handed out as the same object each time.
 */
import { thing } from "../art";
import type { Drawing } from "../shapes";
import type { Pictures } from "../words";

/** A wide line of text that leads somewhere. */
const offer = (title: string, text: string, name: string, from: string, to: string): Drawing => ({
  width: 702,
  height: 160,
  body: `<defs><linearGradient id="o"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><path fill="url(#o)" d="M0 0h702v160H0z"/><g fill="#fff" font-family="sans-serif"><text x="36" y="72" font-size="36" font-weight="700">${title}</text><text x="36" y="116" font-size="24" opacity=".85">${text}</text></g>${thing(name, 560, 20, 120)}`,
});

const tints = ["#def5eb", "#fff4de", "#edf1fd"];
/**
 * Places count from 1 but the list from 0, so place 2 reads index 1, #fff4de. Place 0 or 4 finds
 * nothing and takes the first tint.
 */
const tile = (place: number): Drawing => ({
  width: 180,
  height: 120,
  body: `<path fill="${tints[place - 1] ?? tints[0]}" d="M0 0h180v120H0z"/>`,
});

/** How a plan goes on from card to card. */
const planCard = (place: number): Drawing => ({
  width: 220,
  height: 260,
  body: `<path fill="${["#14ab8e", "#3d9bf0", "#f2994a"][place - 1] ?? "#14ab8e"}" d="M0 0h220v260H0z"/><circle cx="190" cy="30" r="70" fill="#fff" opacity=".14"/>${thing(["person-walking-light", "person-running-light", "person-lifting-weights-light"][place - 1] ?? "running-shoe", 126, 166, 84)}`,
});

/** An evening in the gym, calm enough for texts. */
const gym: Drawing = {
  width: 750,
  height: 1624,
  body: `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#0d7a63"/><stop offset="1" stop-color="#6fcfae"/></linearGradient></defs><path fill="url(#g)" d="M0 0h750v1624H0z"/><g fill="#fff" opacity=".08"><circle cx="660" cy="260" r="260"/><circle cx="80" cy="1300" r="320"/></g>`,
};

/** Where a body is to stand before the camera. */
const outline: Drawing = {
  width: 520,
  height: 1220,
  body: `<path d="M260 24a74 74 0 0 1 62 114c-8 14-22 24-24 40 2 26 70 32 104 58 44 34 60 250 66 400 2 40-44 42-50 4-14-100-30-220-50-280-6 110 12 190 8 330-4 180-14 340-22 470-4 40-74 40-78 0-6-170-8-330-16-470-8 140-10 300-16 470-4 40-74 40-78 0-8-130-18-290-22-470-4-140 14-220 8-330-20 60-36 180-50 280-6 38-52 36-50-4 6-150 22-366 66-400 34-26 102-32 104-58-2-16-16-26-24-40a74 74 0 0 1 62-114z" fill="#fff" fill-opacity=".06" stroke="#fff" stroke-width="6" stroke-dasharray="22 14" stroke-linejoin="round"/>`,
};

/**
 * Reads the first digit in the name and that one alone: sport-bg3 gives 3, sport-bg12 gives 1. A
 * name without a digit gives 1, the first place.
 */
const last = (name: string) => Number(/\d/.exec(name)?.[0] ?? 1);

/**
 * Both patterns with a digit let in only names that have one, so the fallback in last is not
 * reached from here. exercise-plan-card2 becomes place 2: the ground #3d9bf0 with
 * person-running-light.
 */
export const pictures: Pictures = [
  [
    /^exercise-plan-open-vip/,
    () => offer("开通会员", "定制专属运动计划", "person-running-light", "#3d6fd9", "#7aa2f7"),
  ],
  [/^renew-vip-bg/, () => offer("会员续费", "好习惯，再坚持一程", "crown", "#c98a1b", "#f2c14e")],
  [/^sport-bg\d/, (name) => tile(last(name))],
  [/^exercise-plan-card\d/, (name) => planCard(last(name))],
  [/^enact-exercise-plan/, () => gym],
  [/^human-photo/, () => outline],
];
