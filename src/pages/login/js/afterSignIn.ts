import { messageOf } from "@/api";
import type { LoginResult } from "./login";

/** How the user signs in; "phone" ends a sign-in by WeChat or Apple that lacked a phone number. */
export type SignInWay = "code" | "password" | "weixin" | "apple" | "phone";

export type NextStep =
  /** Without a `url`, on to where the sign-in was asked for. */
  | { kind: "signedIn"; token: string; toast?: Welcome; url?: string }
  | { kind: "phoneNeeded"; url: string; binding: string }
  | { kind: "refused"; text: string };

interface Welcome {
  title: string;
  icon?: "success";
  mask?: true;
}

const welcome: Welcome = { title: "登录成功", icon: "success", mask: true };
const passwordWelcome: Welcome = { title: "登录成功！", icon: "success" };

const signedIn: Record<SignInWay, { toast: Welcome; url?: string }> = {
  code: { toast: welcome },
  password: { toast: passwordWelcome },
  weixin: { toast: welcome },
  apple: { toast: welcome },
  phone: { toast: { title: "绑定成功" }, url: "/pages/example/index" },
};

const bindWeixin = "/pages/login/bind-weixin/bind-weixin";

/** A 514 carries a token where WeChat may still be bound, and a binding id where a phone must be. */
const unbound: Record<SignInWay, (data: string) => NextStep> = {
  code: (token) => ({ kind: "signedIn", token, url: bindWeixin }),
  password: (token) => ({
    kind: "signedIn",
    token,
    toast: passwordWelcome,
    url: `${bindWeixin}?title=weixin&mode=new`,
  }),
  weixin: (binding) => ({ kind: "phoneNeeded", url: bindPhone(1), binding }),
  apple: (binding) => ({ kind: "phoneNeeded", url: bindPhone(4), binding }),
  phone: () => ({ kind: "refused", text: messageOf(undefined) }),
};

const bindPhone = (loginWay: 1 | 4) =>
  `/pages/login/bind-phone/bind-phone?loginWay=${loginWay}&type=0`;

/** Where the reply to a sign-in leads. A phone that can't sign in by WeChat can't bind it either. */
export function afterSignIn(
  way: SignInWay,
  { code, data }: LoginResult,
  canBindWeixin = true,
): NextStep {
  if (typeof data === "string") {
    const lacksOnlyWeixin = code === 514 && (way === "code" || way === "password");
    if (code === 200 || (lacksOnlyWeixin && !canBindWeixin)) {
      return { kind: "signedIn", token: data, ...signedIn[way] };
    }
    if (code === 514) return unbound[way](data);
  }
  return { kind: "refused", text: messageOf(data) };
}
