import { expect, test } from "vitest";
import { orDefaults } from "./orDefaults";

test("a default stands where the server sent nothing or null, not where it sent 0", () => {
  const defaults = { amount: 200, list: ["a"], isDone: true };
  expect(orDefaults(defaults, null)).toEqual(defaults);
  expect(orDefaults<object>(defaults, { amount: 0, list: null, isDone: false })).toEqual({
    amount: 0,
    list: ["a"],
    isDone: false,
  });
});
