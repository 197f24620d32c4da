import { expect, test } from "vitest";
import { cardStyle, judgementOf, marks, type Motion } from "./cardMotion";

const drag = (dx: number, dy = 0): Motion => ({ phase: "drag", dx, dy });

test.each([
  [39, 300, 0],
  [40, 0, 1],
  [-40, 300, -1],
  [-39, 0, 0],
])("a drag of %i px aside and %i down judges %i", (dx, dy, judgement) => {
  expect(judgementOf(drag(dx, dy))).toBe(judgement);
});

test.each([
  [drag(20), { like: 0.3, dislike: 0.3 }],
  [drag(100), { like: 1, dislike: 0 }],
  [drag(-300), { like: 0, dislike: 1 }],
  [
    { ...drag(50), phase: "settle" as const },
    { like: 0, dislike: 0 },
  ],
])("%o marks the card with %o", (motion, expected) => {
  expect(marks(motion)).toEqual(expected);
});

test("the cards below move up with the drag, but the hidden one", () => {
  const transforms = (motion: Motion) =>
    [1, 2, 3].map((depth) => cardStyle(depth, motion, 800).transform);
  expect(transforms({ ...drag(0), phase: "rest" })).toEqual([
    "translateY(-8px) scaleX(0.95)",
    "translateY(-16px) scaleX(0.9)",
    "translateY(-16px) scaleX(0.9)",
  ]);
  expect(transforms(drag(0, 100))).toEqual([
    "translateY(0px) scaleX(1)",
    "translateY(-8px) scaleX(0.95)",
    "translateY(-16px) scaleX(0.9)",
  ]);
});

test("the top card follows twice as far, swings past its place, and flies a screen's height", () => {
  const numbers = (motion: Motion) =>
    cardStyle(0, motion, 800)
      .transform.match(/-?[\d.]+/g)
      ?.map((number) => Math.round(Number(number) * 10) / 10);
  expect(numbers(drag(100))).toEqual([200, 0, 7.1]);
  expect(numbers({ ...drag(30, -60), phase: "swing" })).toEqual([-10, 20, 0]);
  expect(numbers({ ...drag(-60, 80), phase: "fly" })).toEqual([-540, 720, -4.8]);
});
