import { expect, test } from "vitest";
import { moved } from "./moved";

test.each([
  [0, 3, "23415"],
  [4, 1, "15234"],
  [2, 2, "12345"],
])("from place %d to place %d: %s", (from, to, order) => {
  expect(moved([..."12345"], from, to).join("")).toBe(order);
});
