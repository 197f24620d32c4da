/*
 * Replaces the random pick by one of its two bounds, so that a plan can be foretold exactly.
 */
import { expect, test } from "vitest";
import { planCaptcha } from "./captcha";

const canvas = { width: 114, height: 41 };
const lowest = (from: number) => from;
const highest = (_: number, to: number) => to;

// The lowest pick is place 0 of the signs, the highest their last, which is "0" in both sets.
// Lengths 5 and 8 show that only four or six signs come out.
test.each([
  ["num", 4, "1111", "0000"],
  ["num", 5, "1111", "0000"],
  ["mix", 6, "AAAAAA", "000000"],
  ["mix", 8, "AAAAAA", "000000"],
])("%s of %d reaches from %s to %s", (type, length, first, last) => {
  expect(planCaptcha({ type, length, ...canvas }, lowest).text).toBe(first);
  expect(planCaptcha({ type, length, ...canvas }, highest).text).toBe(last);
});

test("letters stand side by side, turned and coloured by themselves", () => {
  const { letters, dots } = planCaptcha({ type: "num", length: 4, ...canvas }, highest);
  expect(letters.map(({ x }) => x)).toEqual([15, 42, 69, 96]);
  expect(letters[0]).toMatchObject({ y: 27, degrees: 30, colour: [150, 150, 150] });
  expect(dots).toHaveLength(40);
  expect(dots[0]).toEqual({ x: 114, y: 41, colour: [200, 200, 200] });
});
