import { isMobileNumber } from "@/common/mobileNumber";
import type { MobileNumber } from "@/types/account";

export interface ResetForm extends MobileNumber {
  password: string;
  code: string;
}

const hasRightLength = ({ length }: string) => length >= 6 && length <= 24;

export const isForeignOrValid = ({ countryCode, mobile }: MobileNumber) =>
  countryCode !== "86" || isMobileNumber(mobile);

/** What the user still has to mend before the password can be reset. */
export function resetProblem({ password, code, ...number }: ResetForm): string | undefined {
  if (!isForeignOrValid(number)) return "手机号码错误！";
  if (!hasRightLength(password)) return "密码长度不对（6-24位）";
  return code ? undefined : "验证码为空!";
}

/** How the button looks. It knows numbers of the mainland alone. */
export const looksComplete = (form: ResetForm) =>
  isMobileNumber(form.mobile) && resetProblem(form) === undefined;
