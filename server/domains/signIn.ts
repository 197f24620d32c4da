/*
 * Signs people in by SMS code, password, WeChat or Apple, and ties phone numbers and WeChat
 * accounts to members. A provider's user whom no member matches gets no session yet:
 * signInByProvider parks them in openBindings and answers 514 with the parking id. The client
 * sends that id back as userId, first to miniPhoneDecodeCode if the mini-program's button proves
 * the number, then to loginBindMobile, which finds or registers the member and opens the session.
 * Code 514 therefore carries either a binding id or, from signedIn, a working token.
 */
import { randomUUID } from "node:crypto";
import type { FastifyInstance } from "fastify";
import { $baseUrl } from "@/api/baseUrl";
import {
  type AccountReply,
  type AccountRequest,
  type IdentityReply,
  type IdentityRequest,
  serverLines,
} from "@/platform/phone/standIn/serverLines";
import { on } from "../api";
import { attempt } from "../attempts";
import { type Provider, provenId, readId, vouch } from "../identities";
import { isPassword } from "../passwords";
import { shared } from "../records";
import { refuse } from "../refusal";
import { endSession, openSession, signIn } from "../sessions";
import { redeemCode, sendCode } from "../smsCodes";
import {
  findMember,
  type Member,
  memberWith,
  mobileKey,
  newcomerPicture,
  register,
} from "./members";

/** A provider's user who still has to name a mobile number. */
interface OpenBinding {
  provider: Provider;
  providerId: string;
  /**
   * Fills the record of a newly registered member; someone found by mobile number keeps their own
   * name and picture.
   */
  known: Partial<Member>;
  /**
   * Kept from the first request, because loginBindMobile opens the session with it.
   */
  clientId: string;
  /** The number that a mini-program's phone button has proven, as `mobileKey` writes it. */
  provenMobile?: string;
}

const openBindings = shared(() => new Map<string, OpenBinding>());

/** A member without WeChat is signed in all the same, and offered to bind it. */
function signedIn(member: Member, clientId: string): string {
  const token = signIn(member, clientId);
  // The session exists before the throw, so the token inside this refusal is already usable.
  if (!member.weixin) throw refuse(token, 514);
  return token;
}

function bindingOf(id: string): OpenBinding {
  const binding = openBindings().get(id);
  if (!binding) throw refuse("登录已过期，请重新登录");
  return binding;
}

/**
 * The provider's name doubles as the member's field, so "apple" compares member.apple with
 * providerId.
 */
const memberOf = ({ provider, providerId }: OpenBinding) =>
  findMember((member) => member[provider] === providerId);

function signInByProvider(user: OpenBinding): string {
  const member = memberOf(user);
  if (member) return signIn(member, user.clientId);

  const binding = randomUUID();
  // Only a completed loginBindMobile removes the entry, so a refused attempt can be repeated with
  // the same id.
  openBindings().set(binding, user);
  throw refuse(binding, 514);
}

export const handlers = [
  on($baseUrl.sendLoginPhoneCode).forAnyone(({ data }) => sendCode("login", data)),
  on($baseUrl.bindingMobileCode).forAnyone(({ data }) => sendCode("binding", data)),

  on($baseUrl.codeLogin).forAnyone(({ data }) => {
    // Must come before the lookup, or an unproven number could register a member.
    redeemCode("login", data, data.phoneCode);
    const mobile = mobileKey(data);
    const member =
      findMember((other) => other.mobile === mobile) ??
      register({ mobile, nickName: `用户${data.mobile.slice(-4)}` });
    return signedIn(member, data.pushId);
  }),

  on($baseUrl.accountPasswordLogin).forAnyone(({ data }) => {
    // An unknown number, a member without a password and a wrong password all yield undefined, so
    // the one message doesn't tell which it was.
    const member = attempt(
      `password ${data.mobile}`,
      () => {
        const known = findMember((other) => other.mobile === mobileKey(data));
        return known?.password && isPassword(data.password, known.password) ? known : undefined;
      },
      "手机号或密码错误",
    );
    return signedIn(member, data.pushId);
  }),

  on($baseUrl.wxLogIn).forAnyone(({ data }) =>
    signInByProvider({
      provider: "weixin",
      providerId: provenId("weixin", data.proof),
      known: {
        nickName: data.wxNickName || "微信用户",
        imagePath: data.wxHeadImg || newcomerPicture,
      },
      clientId: data.pushId,
    }),
  ),
  on($baseUrl.miniWxLogIn).forAnyone(({ data }) => {
    const openid = readId("weixin", data.wxCode);
    return { openid, unionid: `union-${openid}` };
  }),
  on($baseUrl.miniPhoneDecodeCode).forAnyone(({ data }) => {
    const binding = bindingOf(data.userId);
    const number = { mobile: provenId("mobile", data.phoneCode), countryCode: "86" };
    // Changes the stored binding in place. The number goes through mobileKey because
    // loginBindMobile compares it with a key made the same way.
    binding.provenMobile = mobileKey(number);
    return { phone: number.mobile, countryCode: number.countryCode };
  }),
  on($baseUrl.appleLogin).forAnyone(({ data }) =>
    signInByProvider({
      provider: "apple",
      providerId: provenId("apple", data.proof),
      known: { nickName: data.iosNickName || "Apple用户" },
      clientId: data.pushId,
    }),
  ),

  on($baseUrl.loginBindMobile).forAnyone(({ data }) => {
    const binding = bindingOf(data.userId);
    // One user may have opened two bindings before naming a number; once the first is completed,
    // the second is refused here.
    if (memberOf(binding)) throw refuse("该账号已绑定其他手机号");
    const mobile = mobileKey(data);
    // Source 1 proves the number by SMS code. Any other source needs the number from the phone
    // button, and an unset provenMobile never matches.
    if (data.source === 1) redeemCode("binding", data, data.code ?? "");
    else if (binding.provenMobile !== mobile) throw refuse("手机号未验证");

    const member =
      findMember((other) => other.mobile === mobile) ?? register({ ...binding.known, mobile });
    // Keeps a number's existing WeChat or Apple link from being overwritten by a second account of
    // the same provider.
    if (member[binding.provider]) throw refuse("该手机号已绑定其他账号");
    member[binding.provider] = binding.providerId;
    if (binding.provider === "weixin") {
      member.weixinName = binding.known.nickName;
      member.weixinPicture = binding.known.imagePath;
    }
    openBindings().delete(data.userId);
    // Calls signIn rather than signedIn, so an Apple user who has just bound a number isn't
    // answered with 514 for lacking WeChat.
    return signIn(member, binding.clientId);
  }),

  on($baseUrl.bindingMobileSubmit).forMember(({ member, data }) => {
    redeemCode("binding", data, data.code);
    const mobile = mobileKey(data);
    // Leaving out the member themselves lets them submit the number they already have.
    if (findMember((other) => other.mobile === mobile && other !== member)) {
      throw refuse("该手机号已绑定其他账号");
    }
    member.mobile = mobile;
  }),

  on($baseUrl.bindingWeChat).forMember(({ member, data }) => {
    const weixin = provenId("weixin", data.proof);
    if (findMember((other) => other.weixin === weixin && other !== member)) {
      throw refuse("该微信已绑定其他账号");
    }
    member.weixin = weixin;
    member.weixinName = data.wxNickName;
    member.weixinPicture = data.wxHeadImg;
  }),

  on($baseUrl.exitLogin).forMember(({ session }) => endSession(session)),
];

export function standIn(server: FastifyInstance) {
  server.post<{ Body: IdentityRequest }>(
    serverLines.identity,
    async ({ body }): Promise<IdentityReply> => ({ proof: vouch(body.provider, body.openId) }),
  );

  /** Leaves the account's other phones signed in, unlike a sign-in through the app. */
  server.post<{ Body: AccountRequest }>(
    serverLines.signIn,
    async ({ body }): Promise<AccountReply> => ({
      token: openSession(memberWith(body.phone), body.clientId).token,
    }),
  );
}
