import { expect, test } from "vitest";
import { bmiClassOf } from "./bmiStandards";

test.each([
  [18.49, [0, 0, 0]],
  [18.5, [1, 1, 1]],
  [23.5, [1, 2, 2]],
  [24, [2, 2, 2]],
  [28, [3, 3, 3]],
  [30, [4, 4, 4]],
])("a BMI of %d has the classes %j", (bmi, classes) => {
  expect([0, 1, 2].map((standard) => bmiClassOf(bmi, standard))).toEqual(classes);
});
