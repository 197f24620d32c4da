import { expect, test } from "vitest";
import { pictureSize, videoSize, voiceWidth } from "./bubbleSizes";
import { cardPath } from "./openTargets";

test("bubbles are as large as what they hold, within limits", () => {
  const round = ({ width, height }: { width: number; height: number }) =>
    [width, height].map((side) => Math.round(side * 10) / 10);
  expect([undefined, 1, 40, 60].map((length) => Math.round(voiceWidth(length)))).toEqual([
    130, 137, 397, 400,
  ]);
  expect(round(pictureSize({ width: 1200, height: 800 }))).toEqual([450, 300]);
  expect(round(pictureSize({ width: 800, height: 800 }))).toEqual([540, 540]);
  expect(round(videoSize({ width: 800, height: 450 }))).toEqual([525, 295.3]);
  expect(round(videoSize({ width: 450, height: 800 }))).toEqual([315, 525]);
});

test.each([
  ["pages/plan/diet-plan/diet-plan", "/pages/plan/diet-plan/diet-plan"],
  ["/pages/example/my?a=1", "/pages/example/my?a=1"],
  [
    "pages/home/key-point/key-point-details?id=3",
    "/pages/home/key-point/key-point-details?id=3&originPath=%2Fpages%2Fchat%2Findex%2Findex%3FchatTableId%3Dg1",
  ],
])("a card with %s opens %s", (msg, path) => {
  expect(cardPath(msg, "g1")).toBe(path);
});
