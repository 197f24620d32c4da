import { expect, test } from "vitest";
import { signInProblem, type SignInForm } from "./formChecks";

const good: SignInForm = { mobile: "13800000001", countryCode: "86", isAgreed: true };

test.each<[Partial<SignInForm>, string | undefined]>([
  [{}, undefined],
  [{ mobile: "  ", password: "", isAgreed: false }, "请输入手机号"],
  [{ mobile: "1380000000" }, "手机号码格式不正确"],
  [{ mobile: "138000000011" }, "手机号码格式不正确"],
  [{ mobile: "12800000001", password: "" }, "手机号码格式不正确"],
  [{ mobile: "6123456", countryCode: "852" }, undefined],
  [{ password: "", isAgreed: false }, "请输入密码"],
  [{ password: "123456", isAgreed: false }, "未勾选协议"],
])("%o: %s", (change, problem) => {
  expect(signInProblem({ ...good, ...change })).toBe(problem);
});
