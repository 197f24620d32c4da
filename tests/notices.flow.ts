import { expect, test } from "./harness";

test("notices that were put aside wait in the bubble on the next visit", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000004");
  await app.sees("体围记录");
  await app.tap("收起");
  await app.sees("尊贵的TarvinaVIP会员");

  await app.find("关闭").dblclick();
  expect(await app.find("发生错误:找不到要删除的弹窗").count()).toBe(0);
  await app.sees("用户满意度调查");
  await app.tap("去填写");
  await expect.poll(() => app.path).toBe("/pages/my/customer-satisfaction/customer-satisfaction");
  await app.back();

  await app.sees("用户满意度调查");
  await app.back();
  await app.seesNo("用户满意度调查");
  await app.sees("5");
  await app.find("展开弹窗").dblclick();
  await app.sees("体围记录");
  await app.sees("4");
});

test("who must still choose a dietitian is asked for that first, until it is done", async ({
  app,
}) => {
  await app.open();
  await app.signInAs("13800000002");
  await app.tap("去选择");
  await expect.poll(() => app.path).toBe("/pages/home/confirm-dietitian/confirm-dietitian");

  await app.page.route("**/home/user", () => {}); // the line is slow
  await app.tap("陈思远");
  await app.tap("确定");
  await app.sees("减脂服务群(在线)");
  const notices = app.page.waitForRequest("**/findByUserPopup");
  await app.back();
  await notices;
});
