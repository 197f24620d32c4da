/*
 * Checks where the upper left corner of a menu lands for a finger's place and the named edges.
 */
import { expect, test } from "vitest";
import { placeMenu } from "./placeMenu";

const screen = { width: 400, height: 800 };
const menu = { width: 100, height: 120 };

// At 350, 700 the finger is past both middles, so the corner is 350 - 100 = 250 and 700 - 120 =
// 580.
test.each([
  ["towards the larger part of the screen", [50, 100], {}, [50, 100]],
  ["also from the lower right", [350, 700], {}, [250, 580]],
  ["by the edges that are named", [350, 700], { x: "left", y: "top" }, [300, 680]],
  ["over the middle of what it is about", [200, 300], { x: "middle", y: "bottom" }, [150, 180]],
  ["never beyond the screen", [50, -30], { x: "right" }, [0, 0]],
] as const)("a menu opens %s", (_, [left, top], anchor, corner) => {
  const place = placeMenu({ left, top }, menu, screen, anchor);
  expect([place.left, place.top]).toEqual(corner);
});
