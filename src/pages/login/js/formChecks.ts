import { isMobileNumber } from "@/common/mobileNumber";
import type { MobileNumber } from "@/types/account";

/** What the user still has to mend; nothing when the number will do. */
export function numberProblem({ mobile, countryCode }: MobileNumber): string | undefined {
  if (!mobile.trim()) return "请输入手机号";
  if (countryCode === "86" && !isMobileNumber(mobile)) return "手机号码格式不正确";
  return undefined;
}

export interface SignInForm extends MobileNumber {
  /** Left out where the sign-in goes by SMS. */
  password?: string;
  isAgreed: boolean;
}

export function signInProblem({ password, isAgreed, ...number }: SignInForm): string | undefined {
  const problem = numberProblem(number);
  if (problem) return problem;
  if (password === "") return "请输入密码";
  return isAgreed ? undefined : "未勾选协议";
}
