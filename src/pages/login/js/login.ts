import { $baseUrl, $http, answered, type ApiResponse } from "@/api";
import { $utils } from "@/common/ults";
import { phone, type SignInProvider, type SignInUser } from "@/platform/phone";
import { useSystemStore } from "@/store";
import type { LoginMobileBinding, MobileBinding, MobileNumber } from "@/types/account";

/** 200: signed in. 514: signed in or known, but something must still be bound. */
export type LoginResult = ApiResponse<string>;

/** Signs in with the phone's own WeChat or Apple account, or (1) binds WeChat to the user's. */
export function getProvider(mode: 0, provider: SignInProvider): Promise<LoginResult>;
export function getProvider(mode: 1): Promise<ApiResponse<null>>;
export async function getProvider(mode: 0 | 1, provider: SignInProvider = "weixin") {
  const services = await phone.signIn.providers();
  if (services.length === 0) return { code: 500, data: "此设备不支持第三方登录" };
  const user = await phone.signIn.signIn(provider);
  if (mode === 1) return bindingWeChat(user);
  return provider === "weixin" ? wxLogIn(user) : appleLogIn(user);
}

const wxLogIn = (user: SignInUser) =>
  answered($http($baseUrl.wxLogIn, { ...weChatUser(user), ...signingPhone(), type: 1 }, true));

const appleLogIn = ({ openId, realUserStatus, fullName, proof }: SignInUser) =>
  answered(
    $http(
      $baseUrl.appleLogin,
      {
        iosOpenId: openId,
        iosNickName: `${fullName?.givenName ?? ""}${fullName?.familyName ?? ""}`,
        iosRealUserStatus: realUserStatus,
        pushId: signingPhone().pushId,
        type: 1,
        proof,
      },
      true,
    ),
  );

const bindingWeChat = (user: SignInUser) =>
  answered($http($baseUrl.bindingWeChat, { ...weChatUser(user), source: user.source || 1 }, true));

const weChatUser = ({ openId, unionId, avatarUrl, nickName, proof }: SignInUser) => ({
  openId,
  unionId,
  wxHeadImg: avatarUrl,
  wxNickName: nickName,
  proof,
});

/** Has a code sent by SMS. */
export async function getCode(
  number: MobileNumber,
  key: "sendLoginPhoneCode" | "bindingMobileCode" | "resetPwdPhoneCode" = "sendLoginPhoneCode",
) {
  const reply = await answered($http($baseUrl[key], number, true));
  if (reply.code === 200) $utils.showToast("发送成功");
  return reply;
}

export const codeLogin = (number: MobileNumber, phoneCode: string) =>
  answered($http($baseUrl.codeLogin, { ...number, phoneCode, source: 1, ...signingPhone() }, true));

export const passwordLogin = (mobile: string, password: string) =>
  answered($http($baseUrl.accountPasswordLogin, { mobile, password, ...signingPhone() }, true));

/** Ends a sign-in that lacked a phone number. */
export const loginBindMobile = (binding: LoginMobileBinding) =>
  answered($http($baseUrl.loginBindMobile, binding, true));

/** Gives the signed-in user another phone number. */
export const bindingMobileSubmit = (binding: MobileBinding) =>
  answered($http($baseUrl.bindingMobileSubmit, binding, true));

function signingPhone() {
  const { clientid, SystemInfo } = useSystemStore();
  return { pushId: clientid, pushIdSystemType: SystemInfo.pushIdSystemType };
}
