import { expect, test } from "vitest";
import { withOpened } from "./latelyList";

test.each([
  [[], "a", ["a"]],
  [["a", "b", "c", "d"], "e", ["b", "c", "d", "e"]],
  [["a", "b"], "a", ["a", "b"]],
])("%j and then %s", (names, opened, kept) => {
  expect(withOpened(names, opened)).toEqual(kept);
});
