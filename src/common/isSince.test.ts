import { expect, test } from "vitest";
import { isSince } from "./isSince";

test.each([
  ["2027-03-01 08:05:09", true],
  ["2027-03-01 08:05:08", false],
  ["2027/03/01 08:05:10", true],
  ["2027-03-01T08:05:08", false],
  ["2027-03-01 08:05", true],
  ["2027-03-01 08:04", false],
  ["", false],
  [null, false],
])("a record of %s is since 08:05:09: %s", (time, expected) => {
  expect(isSince(time, "2027-03-01 08:05:09")).toBe(expected);
});
