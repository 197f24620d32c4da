import { expect, test } from "vitest";
import { diffFormat, weightPercent } from "./noteFigures";

test.each([
  [0.8, "↑0.8"],
  [-1.2, "↓1.2"],
  [0, "0"],
  [null, "--"],
  [undefined, "未知"],
  [Number.NaN, "未知"],
])("a change of %s reads %s", (change, text) => {
  expect(diffFormat(change)).toBe(text);
});

test.each([
  { way: [70, 65, 60], percent: 50 },
  { way: [70, 65.01, 60], percent: 49 },
  { way: [70, 72, 60], percent: 0 },
  { way: [70, 58, 60], percent: 100 },
  { way: [50, 52, 54], percent: 50 },
  { way: [70, 65, 0], percent: 0 },
  { way: [60, 59, 60], percent: 100 },
  { way: [60, 60, 60], percent: 0 },
  { way: [0, 60, 50], percent: 0 }, // no initial weight yet
  { way: [70, 0, 60], percent: 0 }, // never weighed
])("from, now and target $way: $percent %", ({ way, percent }) => {
  const [originalWeight = 0, bodyWeight = 0, targetWeight = 0] = way;
  expect(weightPercent({ originalWeight, bodyWeight, targetWeight })).toBe(percent);
});
