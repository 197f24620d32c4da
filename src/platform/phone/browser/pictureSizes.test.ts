/*
 * Checks which sizes a camera offers and which part of a picture a box shows.
 */
import { expect, test } from "vitest";
import { sizesUpTo, visiblePart } from "./pictureSizes";

test("a camera offers the common sizes that it can show, or else its own", () => {
  expect(sizesUpTo({ width: 1280, height: 960 }).map(({ width }) => width)).toEqual([
    1280, 1280, 640,
  ]);
  expect(sizesUpTo({ width: 320, height: 240 })).toEqual([{ width: 320, height: 240 }]);
});

// First case: the scale is 375 / 1080, so the box shows 1080 by 1080, and (1920 - 1080) / 2 = 420
// is left above it. An empty box gives 0 / 0, which falls back to the whole picture.
test.each([
  ["a square of an upright picture", [375, 375], 1, [0, 420, 1080, 1080]],
  ["its middle, twice as near", [375, 375], 2, [270, 690, 540, 540]],
  ["all of it while nothing is drawn", [0, 0], 1, [0, 0, 1080, 1920]],
])("a photo holds %s", (_, [width = 0, height = 0], enlarged, area) => {
  const part = visiblePart({ width: 1080, height: 1920 }, { width, height }, enlarged);
  expect([part.left, part.top, part.width, part.height]).toEqual(area);
});
