/*
 * Pins the limits: exactly 60 px is no swipe, nor is an exact diagonal.
 */
import { expect, test } from "vitest";
import { directionOf } from "./swipe";

test.each([
  [-60, 0, undefined],
  [-61, 0, "down"],
  [61, 40, "up"],
  [90, -90, undefined],
  [0, 300, undefined],
])("a touch that has moved by %i and %i leads %s", (moveX, moveY, direction) => {
  expect(directionOf(moveX, moveY)).toBe(direction);
});
