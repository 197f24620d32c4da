import { expect, test } from "vitest";
import { problemOf } from "./withdrawal";

test.each([
  ["10.5", "9", undefined],
  ["99", "99", undefined],
  ["99", "100", "提现金额不能大于可提现金额"],
  ["0.00", "5", "暂无可提现金额"],
  ["", "5", "暂无可提现金额"],
  ["99", "", "请输入提现金额"],
  ["99", "0", "输入的金额格式不对"],
  ["99", "0.001", "输入的金额格式不对"],
  ["99", "-5", "输入的金额格式不对"],
  ["99", "1e1", "输入的金额格式不对"],
])("of %s yuan, %s can be withdrawn unless: %s", (available, amount, problem) => {
  expect(problemOf(available, amount)).toBe(problem);
});
