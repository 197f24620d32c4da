import { expect, test } from "./harness";

const payload = {
  title: "李沐然",
  content: "早餐搭配得很棒",
  url: "/pages/login/select-country/select-country",
};

test("a push shows a banner in the foreground, which a tap, the back key and time take away", async ({
  app,
}) => {
  await app.open();
  await app.signInAs("13800000005");
  await app.sees("何静怡");
  const push = () => app.page.evaluate((payload) => window.standIn?.push({ payload }), payload);

  await push();
  await app.sees(payload.content);
  await app.back();
  await app.seesNo(payload.content);
  expect(app.path).toBe("/pages/example/index");

  await push();
  await app.sees(payload.content);
  await app.seesNo(payload.content);

  await push();
  await push();
  await app.find(payload.content).last().tap();
  await app.sees("选择国家和地区");
  await app.seesNo(payload.content);
});

test("a message of the dietitian reaches the app in the background", async ({ app, server }) => {
  await app.open();
  await app.signInAs("13800000004");
  await app.sees("苏晚晴");
  await app.phone((phone) => phone.hide());
  await server.post("/stand-in/chat", { phone: "13800000004", text: payload.content });
  await app.sees(payload.content);
  await app.tap("打开");
  await expect.poll(() => app.path).toBe("/pages/chat/index/index?chatTableId=chat-1004");
});
