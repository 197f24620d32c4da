import { expect, test } from "./harness";
import type { AppOnPhone } from "./harness/app";

const signInPage = "/pages/login/sign-in/sign-in";
const asker = "/pages/my/about/about";

/** Opens the sign-in page over another one, and agrees to the terms. */
async function openSignIn(app: AppOnPhone, query = "") {
  await app.open(asker);
  await app.open(signInPage + query);
  await app.page.getByRole("checkbox").check();
}

test("a newcomer signs in with the code from an SMS", async ({ app, server }) => {
  await app.open();
  await app.tap("立即登录");
  await app.type("请输入手机号码", "139 1234-5678");
  await app.tap("获取验证码");
  await app.sees("未勾选协议");
  await app.page.getByRole("checkbox").check();
  await app.tap("获取验证码");
  await app.sees("已发送至+86 139****5678");

  const code = await server.smsCode("13912345678");
  await app.page.keyboard.type(code === "000000" ? "111111" : "000000");
  await app.page.getByRole("alert").getByText("验证码错误或已过期").waitFor();
  await app.page.getByRole("textbox").fill(code);
  await app.sees("请绑定微信");
  await app.tap("跳过");
  await app.sees("用户5678");
});

test("who signs up over a shared card earns its sharer beans, though the line is lost then", async ({
  app,
  server,
}) => {
  await app.open("/pages/common/transfer/transfer?rmdId=survey");
  await app.tap("立即登录");
  await app.type("请输入手机号码", "13912340000");
  await app.page.getByRole("checkbox").check();
  await app.tap("获取验证码");
  await app.sees("已发送至+86 139****0000");
  await app.reload();
  await app.page.route("**/bindRmdId?*", (route) => route.abort());
  await app.page.getByRole("textbox").fill(await server.smsCode("13912340000"));
  await app.tap("跳过");
  await app.sees("用户0000");
  await app.page.unroute("**/bindRmdId?*");
  const rewarded = app.page.waitForResponse("**/bindRmdId?*");
  await app.reload();
  await rewarded;

  await app.signInAs("13800000007");
  await app.open("/pages/my/coin/coin");
  await app.sees("分享链接，好友注册");
});

test.for([
  { platform: "android", button: "微信登录", provider: "weixin" },
  { platform: "ios", button: "Apple登录", provider: "apple" },
] as const)(
  "a stranger from $provider gives a phone number once",
  async (kind, { app, server }) => {
    await app.open();
    await app.page.evaluate((platform) => window.standIn?.set({ platform }), kind.platform);
    await app.reload();
    await openSignIn(app);
    await app.find(kind.button).dblclick();
    await app.tap("取消");
    await app.tap(kind.button);
    await app.page.getByRole("dialog").getByRole("textbox").fill("15000000001");
    await app.tap("允许");

    await app.sees("请绑定手机号码");
    const mobile = kind.provider === "apple" ? "15000000002" : "15000000003";
    await app.type("请输入手机号码", mobile);
    await app.tap("获取验证码");
    await app.type("输入短信验证码", await server.smsCode(mobile));
    await app.tap("提交");
    await app.sees("绑定成功");
    await expect.poll(() => app.path).toBe("/pages/example/index");

    await app.page.evaluate(() => localStorage.removeItem("token"));
    await openSignIn(app);
    await app.phone((phone) => phone.set({ answers: { signIn: { phone: "15000000001" } } }));
    await app.tap(kind.button);
    await app.sees("登录成功");
    await expect.poll(() => app.path).toBe(asker);
  },
);

test("a refused password can be mended, and leads back to where it was asked for", async ({
  app,
}) => {
  await openSignIn(app, "?type=1");
  await app.type("请输入手机号码", "13800000001");
  await app.type("请输入您的密码", "12345");
  await app.tap("登录");
  await app.sees("手机号或密码错误");
  await app.type("请输入您的密码", "123456");
  await app.tap("登录");
  await app.sees("登录成功！");
  await expect.poll(() => app.path).toBe(asker);
});

test("a member without WeChat goes back from its offer to the home tab, with unread messages", async ({
  app,
}) => {
  await app.open();
  await openSignIn(app, "?type=1");
  await app.type("请输入手机号码", "13800000006");
  await app.type("请输入您的密码", "123456");
  await app.tap("登录");
  await app.sees("请绑定微信");
  await app.back();
  await app.sees("沈嘉禾");
  await app.sees("1");
});

test("a number from abroad; going back from its code leads to a fresh form", async ({ app }) => {
  await openSignIn(app);
  await app.type("请输入手机号码", "6123456");
  await app.tap("选择国家和地区");
  await app.page.getByText("+852").tap();
  await app.tap("获取验证码");
  await app.sees("已发送至+852 612****");
  await app.back();
  await app.sees("+86");
  await app.back();
  await expect.poll(() => app.path).toBe(asker);
});

test("the next user of a phone finds nothing of the last one, though his own record is lost", async ({
  app,
}) => {
  const drunk: string[] = [];
  await app.page.route("**/plan/drink?*", (route) => {
    drunk.push(route.request().headers()["token"] ?? "");
    return route.abort();
  });
  const signIn = async (mobile: string) => {
    await app.tap("立即登录");
    await app.tap("密码登录");
    await app.type("请输入手机号码", mobile);
    await app.type("请输入您的密码", "123456");
    await app.page.getByRole("checkbox").check();
    await app.tap("登录");
    await app.sees("登录成功！");
  };
  await app.open("/pages/example/plan");
  await signIn("13800000004");
  await app.sees("经期");
  await app.tap("喝一杯水");
  await app.tap("首页");
  await app.sees("苏晚晴");

  await app.page.evaluate(() => localStorage.removeItem("token"));
  await app.open("/pages/home/weight-clock/weight-clock");
  await app.page.route("**/home/user", (route) => route.abort());
  await signIn("13800000003");
  await expect.poll(() => app.path).toBe("/pages/home/weight-clock/weight-clock");
  await app.back();
  await app.seesNo("苏晚晴");
  await app.tap("计划");
  await app.sees("体围");
  await app.seesNo("经期");
  await app.tap("首页");
  expect(new Set(drunk).size).toBe(1);
});
