/*
 * Plays the services outside the app: payment, calls, sharing, customer service, sign-in and the
 * mini-program's prompts. Each takes its answer from the settings or from a question on the
 * screen, and turns refusals into a `PhoneFailure`. Payment and identity also go through
 * `tellServer`, so that the server learns the result or hands back a proof. The mini-program's
 * login code reuses the sign-in service, so both follow the same preset answer.
 */
import {
  CANCELLED,
  PhoneFailure,
  type ChatProviderService,
  type MiniProgramProfile,
  type MiniProgramService,
  type PaymentService,
  type ShareContent,
  type SignInProvider,
  type SignInService,
  type SignInUser,
} from "../phone";
import { ask, choose } from "./ask";
import {
  openIdOf,
  serverLines,
  type IdentityReply,
  type IdentityRequest,
  type PaymentReport,
  type StandInOrder,
} from "./serverLines";
import type { OpenSettings } from "./settings";
import type { TellServer } from "./tellServer";

/**
 * A new error for each refusal; its `CANCELLED` code tells a person's refusal from a failure.
 */
const cancelled = () => new PhoneFailure("用户取消", CANCELLED);

export const standInPayment = (settings: OpenSettings, tellServer: TellServer): PaymentService => ({
  async pay(provider, orderInfo) {
    // The cast checks nothing at run time; only a missing or empty `orderId` is refused below.
    const { orderId, money } = orderInfo as StandInOrder;
    if (!orderId) throw new PhoneFailure("支付参数错误");
    // Without an amount the order's id is shown, so the person can still tell what is being paid.
    const choice = await choose(settings.current.answers.payment, {
      title: provider === "wxpay" ? "微信支付" : "支付宝支付",
      text: money === undefined ? `订单 ${orderId}` : `${money} 元`,
      choices: { pay: "支付", cancel: "取消", fail: "支付失败" },
    });
    if (choice === "cancel") throw cancelled();
    const report: PaymentReport = { orderId, result: choice === "pay" ? "paid" : "failed" };
    // Both "paid" and "failed" are reported, and a failure is thrown only afterwards, so the
    // server knows of it before the app does. A cancelled payment has left above and reports
    // nothing. If the report itself fails, `pay` rejects too, even after "pay".
    await tellServer(serverLines.payment, report);
    if (choice === "fail") throw new PhoneFailure("支付失败");
  },
});

export const standInDial = (settings: OpenSettings) => async (number: string) => {
  const choice = await choose(settings.current.answers.call, {
    title: "电话",
    text: number,
    choices: { place: "拨打", fail: "无法拨打" },
  });
  if (choice === "fail") throw new PhoneFailure("无法拨打电话");
};

/**
 * The keys must match the values of `scene`, which picks the sheet's title.
 */
const scenes = { WXSceneSession: "发送给微信好友", WXSceneTimeline: "分享到朋友圈" };

export const standInChatProvider = (settings: OpenSettings): ChatProviderService => ({
  providers: async () => ["weixin"],
  prepare() {},
  async share({ scene, content }) {
    const choice = await choose(settings.current.answers.share, {
      title: scenes[scene],
      text: describe(content),
      picture: content.imageUrl,
      choices: { send: "发送", cancel: "取消", fail: "发送失败" },
    });
    // Sharing tells the server nothing; the app learns the outcome from the error or the returned
    // message alone.
    if (choice === "cancel") throw cancelled();
    if (choice === "fail") throw new PhoneFailure("分享失败");
    return { errMsg: "share:ok" };
  },
  async openCustomerService({ url }) {
    const choice = await choose(settings.current.answers.customerService, {
      title: "微信客服",
      text: url,
      choices: { open: "好的", fail: "打开失败" },
    });
    if (choice === "fail") throw new PhoneFailure("打开客服失败");
  },
});

function describe(content: ShareContent): string {
  if (content.kind === "image") return "图片";
  if (content.kind === "webPage") {
    // Missing or empty parts are dropped, so they leave no blank lines.
    return [content.title, content.summary, content.href].filter(Boolean).join("\n");
  }
  return `${content.title}\n小程序 ${content.miniProgram.path}`;
}

export const standInSignIn = (settings: OpenSettings, tellServer: TellServer): SignInService => ({
  providers: async () => ["weixin", "apple"],
  async signIn(provider) {
    // A preset and an answer from the screen have the same shape: an object with the phone number,
    // or "cancel" or "fail".
    const answer = settings.current.answers.signIn ?? (await askWhoSignsIn(provider));
    if (answer === "cancel") throw cancelled();
    if (answer === "fail") throw new PhoneFailure("登录失败");
    const user = userOf(provider, answer.phone);
    // The server receives the ids without a proof and answers with one, which completes the user
    // handed to the app.
    const reply = await tellServer<IdentityReply>(serverLines.identity, { provider, ...user });
    return { ...user, proof: reply.proof };
  },
});

async function askWhoSignsIn(provider: SignInProvider) {
  const { choice, input } = await ask({
    title: provider === "weixin" ? "微信登录" : "通过 Apple 登录",
    input: { label: "这个账号属于手机号", value: "13800000001", mode: "tel" },
    choices: { agree: "允许", cancel: "取消", fail: "登录失败" },
  });
  // The typed number matters only on "agree"; the other choices pass on as they are.
  return choice === "agree" ? { phone: input } : choice;
}

export function standInMiniProgram(
  settings: OpenSettings,
  signIn: SignInService,
  tellServer: TellServer,
): MiniProgramService {
  async function profile(reason: string): Promise<MiniProgramProfile> {
    const choice = await choose(settings.current.answers.profile, {
      title: "小程序申请头像和昵称",
      text: reason,
      choices: { agree: "允许", refuse: "拒绝" },
    });
    if (choice === "refuse") throw cancelled();
    return { avatarUrl: "", nickName: "微信用户" };
  }
  return {
    // The code is the proof of a full "weixin" sign-in, so its refusals and failures reach the
    // caller here as well.
    loginCode: async () => (await signIn.signIn("weixin")).proof,
    // Getters, so that a changed `profileWay` shows at the next access. "ask" offers both prompts,
    // "read" only `readProfile`, and "none" neither.
    get askProfile() {
      return settings.current.profileWay === "ask" ? profile : undefined;
    },
    get readProfile() {
      return settings.current.profileWay === "none" ? undefined : () => profile("");
    },
    async phoneCode() {
      const answer = settings.current.answers.phoneNumber ?? (await askForNumber());
      if (answer === "refuse") throw cancelled();
      // For "mobile" the number itself is the id, without the provider prefix that `openIdOf`
      // adds.
      const request: IdentityRequest = { provider: "mobile", openId: answer };
      return (await tellServer<IdentityReply>(serverLines.identity, request)).proof;
    },
  };
}

async function askForNumber() {
  const { choice, input } = await ask({
    title: "小程序申请手机号",
    input: { label: "手机号", value: "13800000001", mode: "tel" },
    choices: { agree: "允许", refuse: "拒绝" },
  });
  return choice === "agree" ? input : choice;
}

function userOf(provider: SignInProvider, phone: string): Omit<SignInUser, "proof"> {
  const openId = openIdOf(provider, phone);
  // Only the last four digits enter the name: a number ending in 0001 gives 用户0001, and for
  // "weixin" 微信用户0001.
  const name = `用户${phone.slice(-4)}`;
  return provider === "weixin"
    ? { openId, unionId: `union-${phone}`, nickName: `微信${name}`, avatarUrl: "" }
    : { openId, realUserStatus: 1, fullName: { familyName: "苹果", givenName: name } };
}
