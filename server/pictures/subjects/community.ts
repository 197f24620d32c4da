import { thing } from "../art";
import { badge, byWidth, type Drawing, placed } from "../shapes";
import { blender } from "../wares";
import type { Pictures } from "../words";

const entrance = (name: string, title: string, ground: string): Drawing => ({
  width: 160,
  height: 160,
  body: `<path fill="${ground}" d="M0 0h160v160H0z"/>${thing(name, 42, 18, 76)}<text x="80" y="132" font-size="24" font-family="sans-serif" text-anchor="middle" fill="#35423d">${title}</text>`,
});

const calculator = entrance("bar-chart", "算BMI", "#fff1dc");
/** In the coin mall's large cards the same picture is what is sold there. */
const calculatorOrWare: Drawing = {
  ...calculator,
  body: byWidth(
    [110, calculator.body],
    [9999, `<path fill="#fff1dc" d="M0 0h160v160H0z"/>${placed(blender, 30, 30, 100)}`],
  ),
};

const essence: Drawing = {
  width: 76,
  height: 40,
  body: `<rect width="76" height="40" rx="8" fill="#ff9f1c"/><text x="38" y="29" font-size="25" font-family="sans-serif" font-weight="700" text-anchor="middle" fill="#fff">精华</text>`,
};

export const pictures: Pictures = [
  [/^find-understand$/, () => entrance("clapper-board", "看视频", "#e3f6ee")],
  [/^find-dietitian$/, () => entrance("graduation-cap", "考营养师", "#e6f0fd")],
  [/^find-BMI$/, () => calculatorOrWare],
  [/^find-scheme$/, () => entrance("spiral-calendar", "定方案", "#fbe9ef")],
  [/^essence$/, () => essence],
  [/^identity-badge-official$/, () => badge("badge-check", "#ffb020")],
];
