import { expect, test } from "./harness";

const landing = "/pages/common/transfer/transfer";

test("a shared link waits for the sign-in, then opens what was shared", async ({ app }) => {
  await app.open(`${landing}?rmdId=home`);
  await app.sees("您还没有登录");
  expect(await app.find("关闭").count()).toBe(0);
  await app.signInAs("13800000005");
  await app.sees("稍等一下，马上就好了");
  await app.sees("何静怡");
  expect(app.path).toBe("/pages/example/index?rmdId=home");
});

test("a link of another institution asks once for another sign-in; an unknown one leads home", async ({
  app,
}) => {
  await app.open();
  await app.signInAs("13800000005");
  await app.open(`${landing}?scene=rmdId%3Dunknown`);
  await app.sees("获取recommend信息发生错误:分享内容不存在");
  await app.sees("何静怡");
  await app.open(`${landing}?scene=rmdId%3Delsewhere`);
  await app.sees("您还没有登录");
  expect(await app.page.evaluate(() => localStorage.getItem("token"))).toBeNull();
  await app.signInAs("13800000005");
  await app.sees("该分享属于其他机构，当前账号无法查看");
  await app.sees("何静怡");
});

test("a shared web page opens once, and what this version lacks leads home", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000005");
  const share = (fullPath: string) =>
    app.page.route(/bindRmdId/, async (route) => {
      const { data } = await (await route.fetch()).json();
      await route.fulfill({ json: { code: 200, data: { ...data, fullPath } } });
    });
  await share("https://a.example/");
  await app.open(`${landing}?rmdId=home`);
  await app.sees("在浏览器中打开");
  await app.back();
  await app.sees("何静怡");

  await share("/pages/of/tomorrow?id=1");
  await app.open(`${landing}?rmdId=home`);
  await app.sees("稍等一下，马上就好了");
  await app.sees("何静怡");
});

test("a web link arrives whole, in a frame that can't reach the app", async ({ app, server }) => {
  await app.open();
  const url = `${server.origin}/h5/#/pages/find/find?id=1&name=%E5%B0%8F%26&rmdId=home`;
  await app.page.evaluate((url) => window.standIn?.tapNotification({ payload: { url } }), url);
  const frame = app.page.locator("iframe");
  expect(await frame.getAttribute("src")).toBe(url);
  expect(await frame.getAttribute("sandbox")).not.toContain("allow-same-origin");

  await app.open("/pages/chat/web-view/web-view?url=javascript:alert(1)");
  await app.sees("无法打开此链接");
});
