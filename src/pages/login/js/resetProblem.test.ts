import { expect, test } from "vitest";
import { looksComplete, resetProblem } from "./resetProblem";

const form = { mobile: "13800000004", countryCode: "86", password: "123456", code: "1" };

test.each([
  [{}, undefined, true],
  [{ mobile: "1380000000" }, "手机号码错误！", false],
  [{ mobile: "61234567", countryCode: "852" }, undefined, false],
  [{ password: "12345" }, "密码长度不对（6-24位）", false],
  [{ password: "1".repeat(24) }, undefined, true],
  [{ password: "1".repeat(25) }, "密码长度不对（6-24位）", false],
  [{ code: "" }, "验证码为空!", false],
])("%j: %s", (given, problem, isComplete) => {
  expect(resetProblem({ ...form, ...given })).toBe(problem);
  expect(looksComplete({ ...form, ...given })).toBe(isComplete);
});
