import { $baseUrl } from "@/api/baseUrl";
import { on } from "../api";
import { attempt } from "../attempts";
import { isPassword, keepPassword } from "../passwords";
import { refuse } from "../refusal";
import { endSession, sessionsOf } from "../sessions";
import { redeemResetCode, sendCode } from "../smsCodes";
import { findMember, removeMember } from "./members";

function passwordFrom(text: string) {
  if (!(text?.length >= 6 && text.length <= 24)) throw refuse("密码长度应为6-24位");
  return keepPassword(text);
}

export const handlers = [
  on($baseUrl.setPwd).forMember(({ member, data }) => {
    if (member.password) throw refuse("已经设置过密码");
    member.password = passwordFrom(data.pwd);
  }),

  on($baseUrl.updatePwd).forMember(({ member, data }) => {
    const { password } = member;
    attempt(
      `old password ${member.id}`,
      () => (password && isPassword(data.oldPwd, password) ? password : undefined),
      "旧密码错误",
    );
    member.password = passwordFrom(data.pwd);
  }),

  on($baseUrl.resetPwdPhoneCode).forAnyone(({ data }) => sendCode("reset", data)),

  on($baseUrl.resetPwd).forAnyone(({ data }) => {
    const password = passwordFrom(data.password);
    const mobile = redeemResetCode(data.mobile, data.code);
    const member = findMember((other) => other.mobile === mobile);
    if (!member) throw refuse("该手机号未注册");
    member.password = password;
  }),

  on($baseUrl.accountLogoff).forMember(({ member, data }) => {
    if (!data.accountLogoffNotes) throw refuse("请填写注销原因");
    removeMember(member);
    sessionsOf(member).forEach(endSession);
  }),
];
