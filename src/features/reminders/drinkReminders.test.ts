import { expect, test } from "vitest";
import { amountFault } from "./drinkReminders";

const outOfRange = "设置的喝水量不能大于500且不能小于100";
test.each([
  ["100", undefined],
  ["500", undefined],
  ["99", outOfRange],
  ["501", outOfRange],
  ["", outOfRange],
  ["一杯", "请输入数字"],
])("%j ml: %s", (typed, fault) => {
  expect(amountFault(Number(typed))).toBe(fault);
});
