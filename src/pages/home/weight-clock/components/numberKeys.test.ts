import { expect, test } from "vitest";
import { pressKey } from "./numberKeys";

test.each([
  ["65.53.", "65.5"],
  ["1..", "1."],
  [".050", "50"],
  ["1205", "1205"],
])("the keys %s type %s", (keys, typed) => {
  expect([...keys].reduce((number, key) => pressKey(number, key), "")).toBe(typed);
});
