import { expect, test } from "vitest";
import { choose } from "./choose";

test("several answers keep the order of their taps", () => {
  expect(choose(["C", "A"], "B", true)).toEqual(["C", "A", "B"]);
  expect(choose(["C", "A", "B"], "A", true)).toEqual(["C", "B"]);
  expect(choose(["C"], "A", false)).toEqual(["A"]);
});
