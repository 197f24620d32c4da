import { expect, test } from "vitest";
import { getTimeAppend, getTimePrepend, pointCut } from "./changes";

test.each([
  [-1.27, "1.2"],
  [0.86, "0.8"],
  [0.05, "0.0"],
  [3, "3"],
  [0, "0"],
  [null, "0"],
  [1e-7, "0.0"],
])("a change of %d reads %s", (change, text) => {
  expect(pointCut(change)).toBe(text);
});

test("a time is parted at its blank", () => {
  const time = "2027-03-01 08:05:10";
  expect([getTimePrepend(time), getTimeAppend(time)]).toEqual(["2027-03-01", "08:05:10"]);
  expect([getTimePrepend(""), getTimeAppend("2027-03-01"), getTimeAppend(null)]).toEqual([
    "错误时间",
    "错误时间",
    "错误时间",
  ]);
});
