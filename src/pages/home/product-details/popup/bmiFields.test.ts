import { expect, test } from "vitest";
import { accepted, isAgeInRange, isComplete } from "./bmiFields";

test.each([
  ["height", "170.5", true],
  ["height", "1234", true],
  ["weight", "12.34", false],
  ["weight", "5a", false],
  ["age", "65", true],
  ["age", "100", false],
  ["age", "", true],
] as const)("%s takes %j: %s", (field, typed, isTaken) => {
  expect(accepted(field, typed, "before")).toBe(isTaken ? typed : "before");
});

test.each([
  [{ height: "165", weight: "60", age: "7" }, true, true],
  [{ height: "165", weight: "60", age: "66" }, true, false],
  [{ height: "0", weight: "60", age: "65" }, false, true],
  [{ height: "", weight: "", age: "" }, false, false],
])("%j", (texts, complete, inRange) => {
  expect([isComplete(texts), isAgeInRange(texts)]).toEqual([complete, inRange]);
});
