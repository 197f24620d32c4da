import { expect, test } from "vitest";
import { cupHeight } from "./cupHeight";

test.each([
  [0, 2000, 0],
  [500, 0, 0],
  [1000, 2000, 42.5],
  [2000, 2000, 85],
  [2500, 2000, 85],
])("%i ml of %i fill a cup of 100 up to %d", (drunk, target, height) => {
  expect(cupHeight(drunk, target, 100)).toBeCloseTo(height);
});
