/*
 * Gives the reports a plain head, a tick, a cross and three verdicts that differ in text and
 * colour alone.
 */
import { badge, banner, type Drawing } from "../shapes";
import type { Pictures } from "../words";

/**
 * The radius 37 is half of the height 74, so the ends are fully round; the stroke, 4 wide, still
 * ends 1 unit inside the edge.
 */
const rating = (text: string, colour: string): Drawing => ({
  width: 160,
  height: 80,
  body: `<rect x="3" y="3" width="154" height="74" rx="37" fill="${colour}" fill-opacity=".12" stroke="${colour}" stroke-width="4"/><text x="80" y="53" font-size="36" font-family="sans-serif" text-anchor="middle" fill="${colour}">${text}</text>`,
});

export const pictures: Pictures = [
  [/^reduce-report-head/, () => banner(undefined, 750, 220)],
  [/^refat-report-right/, () => badge("check", "#22bfa3")],
  [/^refat-report-error/, () => badge("x", "#c9d2ce")],
  [/^model-very-good/, () => rating("很棒", "#00a368")],
  [/^model-good/, () => rating("不错", "#3d7fd8")],
  [/^model-strengthen/, () => rating("加强", "#d97706")],
];
