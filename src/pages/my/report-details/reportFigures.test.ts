import { expect, test } from "vitest";
import type { MenuReport } from "@/types/reportLog";
import { changeText, mealBars } from "./reportFigures";

test.each([
  [1.2, "↑1.2"],
  [-0.8, "↓0.8"],
  [0, "0"],
  [null, "--"],
  [undefined, "未知"],
])("a change of %s reads %s", (change, text) => {
  expect(changeText(change)).toBe(text);
});

test.each([
  [
    [7, 5, 0],
    [100, 71, 0],
  ],
  [
    [1, 8, 8],
    [13, 100, 100],
  ],
  [
    [0, 0, 0],
    [0, 0, 0],
  ],
])("meals recorded %j times fill their bars to %j", (counts, shares) => {
  const [breakfastClockNum, lunchClockNum, supperClockNum] = counts;
  const bars = mealBars({ breakfastClockNum, lunchClockNum, supperClockNum } as MenuReport);
  expect(bars.map(({ share }) => share)).toEqual(shares);
});
