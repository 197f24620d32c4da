import { expect, test } from "vitest";
import { dangerAt } from "./scheme";

test.each([
  [18.5, "none"],
  [18.6, "average"],
  [23.9, "average"],
  [24, "untold"],
  [25.8, "high"],
])("at a BMI of %d the danger is %s", (bmi, danger) => {
  expect(dangerAt(bmi)).toBe(danger);
});
