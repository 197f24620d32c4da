import { expect, test } from "vitest";
import { afterSignIn, type SignInWay } from "./afterSignIn";

const bindWeixin = "/pages/login/bind-weixin/bind-weixin";
const bindPhone = "/pages/login/bind-phone/bind-phone";

test.each<[SignInWay, string | undefined, object]>([
  ["code", undefined, { kind: "signedIn", token: "D&1", url: bindWeixin }],
  ["password", undefined, { token: "D&1", url: `${bindWeixin}?title=weixin&mode=new` }],
  ["weixin", undefined, { url: `${bindPhone}?loginWay=1&type=0`, binding: "D&1" }],
  ["apple", undefined, { url: `${bindPhone}?loginWay=4&type=0`, binding: "D&1" }],
  ["phone", "/pages/example/index", { kind: "refused", text: "请求出错,稍后重试" }],
])("where a sign-in by %s leads", (way, home, unbound) => {
  expect(afterSignIn(way, { code: 200, data: "D&1" })).toEqual(
    expect.objectContaining({ kind: "signedIn", token: "D&1", ...(home && { url: home }) }),
  );
  expect(afterSignIn(way, { code: 514, data: "D&1" })).toMatchObject(unbound);
  expect(afterSignIn(way, { code: 501, data: "验证码错误" })).toEqual({
    kind: "refused",
    text: "验证码错误",
  });
});

test("a phone without WeChat isn't led to bind it", () => {
  const unbound = { code: 514, data: "D&1" } as const;
  expect(afterSignIn("code", unbound, false)).toEqual(
    afterSignIn("code", { code: 200, data: "D&1" }),
  );
  expect(afterSignIn("apple", unbound, false)).toMatchObject({ kind: "phoneNeeded" });
});
