import { expect, test } from "vitest";
import { sectionAt } from "./sectionAt";

test.each([
  [0, 1, 0],
  [589, 1, 0],
  [590, 0, 0],
  [599, 1, 1],
  [600, 0, 1],
  [989, 0, 1],
  [990, 0, 2],
])("at %d px, after section %d, section %d is read", (offset, marked, section) => {
  expect(sectionAt(offset, [600, 1000], marked)).toBe(section);
});
