/*
 * Pins the frame's exact text and the settled flag at its end.
 */
import { expect, test } from "vitest";
import { scaleFrame, weighing } from "./scale";

// 65 kg is 650 steps of a tenth, hex 028a, or 6500 of a hundredth, hex 1964.
test.each([
  ["TESC", "c000028a12c0000201"],
  ["WK", "c000196412c00a1101"],
] as const)("a %s scale broadcasts 65 kg in its own steps", (kind, frame) => {
  expect(scaleFrame({ kind, weight: 65 }, true)).toBe(frame);
});

test("only the last frame of a weighing counts", () => {
  const { frames } = weighing({ kind: "TESC", weight: 65 });
  expect(frames.map((frame) => frame.slice(-2))).toEqual(["00", "00", "00", "00", "00", "01"]);
});
