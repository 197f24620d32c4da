import { expect, test } from "vitest";
import { isFilledIn, isGirthText, isInRange } from "./girths";

test.each([
  ["", true],
  ["200", true],
  ["12.", true],
  ["12.5", true],
  ["1234", false],
  ["12.55", false],
  ["-1", false],
  ["1e2", false],
])("%j may be typed: %s", (text, may) => {
  expect(isGirthText(text)).toBe(may);
});

test.each([
  [1, false],
  ["1.1", true],
  ["12.", true],
  [200, true],
  ["200.1", false],
  ["0", false],
  [".", false],
])("a girth of %j counts: %s", (value, counts) => {
  expect(isInRange(value)).toBe(counts);
});

test("a typed 0 fills a field, the 0 of an empty one doesn't", () => {
  const others = { hips: 90, thigh: 50, arm: 28 };
  expect(isFilledIn({ ...others, waistline: "0" })).toBe(true);
  expect(isFilledIn({ ...others, waistline: 0 })).toBe(false);
});
