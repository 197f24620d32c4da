import { expect, test } from "./harness";

const member = "13800000004";
const reports = "/pages/my/report-list/report-list";

test("who signs in over a page sees it as a member: his marks, his prices", async ({ app }) => {
  const star = app.page.getByRole("button", { name: "收藏" }).first();
  const isCollected = () => star.getAttribute("aria-pressed");
  await app.open("/pages/home/product-details/product-details?id=2021");
  await app.sees("立即领取");
  await app.open("/pages/find/video-details/video-details?id=5003");
  await expect.poll(isCollected).toBe("false");

  await app.tap("立即登录");
  await app.tap("密码登录");
  await app.type("请输入手机号码", member);
  await app.type("请输入您的密码", "123456");
  await app.page.getByRole("checkbox").check();
  await app.tap("登录");
  await expect.poll(isCollected).toBe("true");
  await app.back();
  await app.sees("券后 ￥179");
});

test("what a lost line has swallowed comes by itself", async ({ app }) => {
  await app.open();
  await app.signInAs(member);
  await app.phone((phone) => phone.set({ isOffline: true }));
  await app.open(reports);
  await app.sees("重试");
  await app.phone((phone) => phone.set({ isOffline: false }));
  await app.sees("查看详情");
});

test("a page that can be pulled down comes though the code for that got lost", async ({ app }) => {
  await app.open();
  await app.signInAs(member);
  const code = /PullDown-.*js$/;
  await app.page.route(code, (route) => route.abort());
  await app.open("/pages/find/sns-remind/sns-remind");
  await app.sees("重新加载");
  await app.page.unroute(code);
  await app.page.locator(".is-top .pull-down").waitFor();
});

test("the chat comes by itself once a restarting server no longer answers with a page", async ({
  app,
}) => {
  const api = /\/(user-center|message-inform)\//;
  await app.open();
  await app.signInAs(member);
  await app.page.route(api, (route) => route.fulfill({ body: "<html>502</html>" }));
  await app.open("/pages/example/chat");
  await app.sees("重试");
  await app.page.unroute(api);
  await app.sees("拍照");
});

test("pictures that a lost line has kept back come by themselves", async ({ app }) => {
  const pictures = /\/up\//;
  const lost = () =>
    app.page.evaluate(
      () => [...document.images].filter((img) => img.complete && !img.naturalWidth).length,
    );
  await app.page.route(pictures, (route) => route.abort());
  await app.open("/pages/find/success-case/success-case");
  await expect.poll(lost).toBeGreaterThan(0);
  await app.page.unroute(pictures);
  await expect.poll(lost).toBe(0);
});
