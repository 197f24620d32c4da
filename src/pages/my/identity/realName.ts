import { isIdentityNumber } from "@/common/identityNumber";
import { isMobileNumber } from "@/common/mobileNumber";
import type { RealNameAuth } from "@/types/wallet";

export const REFUSED = -1;
export const UNDER_REVIEW = 0;
export const NEVER_SENT = -2;

export interface RealNameForm {
  userName: string;
  mobile: string;
  weChatId: string;
  idCard: string;
  alipay: string;
}

/** Whoever was refused starts with an empty form. */
export function formOf(info?: RealNameAuth): RealNameForm {
  const known = info?.auditStatus === REFUSED ? undefined : info;
  return {
    userName: known?.userName ?? "",
    mobile: known?.mobile ?? "",
    weChatId: known?.weChatId ?? "",
    idCard: known?.idCard ?? "",
    alipay: known?.alipay ?? "",
  };
}

export const withoutBlanks = (form: RealNameForm): RealNameForm => ({
  userName: form.userName.trim(),
  mobile: form.mobile.trim(),
  weChatId: form.weChatId.trim(),
  idCard: form.idCard.trim().toUpperCase(),
  alipay: form.alipay.trim(),
});

export const isSameForm = (one: RealNameForm, other: RealNameForm) =>
  JSON.stringify(withoutBlanks(one)) === JSON.stringify(withoutBlanks(other));

export function problemOf(form: RealNameForm): string | undefined {
  if (!form.userName) return "请填写真实姓名";
  if (!form.mobile) return "请填写手机号码";
  if (!isMobileNumber(form.mobile)) return "手机号码格式不正确";
  if (!form.weChatId) return "请填写微信号";
  if (!form.idCard) return "请填写身份证号";
  if (!isIdentityNumber(form.idCard)) return "身份证号码格式不正确";
  return form.alipay ? undefined : "请填写支付宝账号";
}

const dayOf = (time?: string | null) => time?.slice(0, 10) ?? "";

/** What the page says of the last review, and whether the form can be sent. */
export function stateOf({ auditStatus, submitTime, auditTime }: RealNameAuth) {
  const dates = {
    submitted: dayOf(submitTime),
    reviewed: auditStatus === UNDER_REVIEW ? "" : dayOf(auditTime),
  };
  if (auditStatus === NEVER_SENT) return { button: "重新认证" };
  if (auditStatus === REFUSED) {
    return { panel: { title: "认证未通过", look: "is-refused", ...dates }, button: "提交" };
  }
  if (auditStatus === UNDER_REVIEW) {
    return { panel: { title: "认证审核中", look: "is-waiting", ...dates } };
  }
  return { panel: { title: "认证通过", look: "", ...dates } };
}
