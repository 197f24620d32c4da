import { expect, test } from "vitest";
import { richerSide } from "./comparedRows";

test.each([
  [12, 8, "left"],
  [8, 12, "right"],
  [5, 5, "left"],
  [0, 3, "right"],
  [0, 0, undefined],
])("of %d and %d the arrow stands at the %s", (value1, value2, side) => {
  expect(richerSide(value1, value2)).toBe(side);
});
