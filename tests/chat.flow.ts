import { expect, test } from "./harness";

const sending = "**/appSendChatLog/sendMsgText";

test("the dietitian reads a message, types, and answers it", async ({ app, server }) => {
  const phone = "13800000004";
  const dietitian = (does: object) => server.post("/stand-in/chat", { phone, ...does });
  await dietitian({ isSilent: true });
  await app.open();
  await app.signInAs(phone);
  await app.open("/pages/example/plan");
  await app.find("咨询").last().tap();
  await app.sees("减脂服务群(在线)");
  await app.type("新消息", "早上好[太阳]");
  await app.tap("发送");
  await app.sees("未读");
  await dietitian({ act: "已读" });
  await app.seesNo("未读");
  await dietitian({ act: "输入" });
  await app.sees("营养教练正在输入中...");
  await dietitian({ act: "停止输入", text: "昨晚睡得怎么样？" });
  await app.sees("昨晚睡得怎么样？");
  await app.sees("减脂服务群(在线)");
});

test("a message that got no answer waits over a reload, and is sent once", async ({
  app,
  server,
}) => {
  const phone = "13800000004";
  await server.post("/stand-in/chat", { phone, isSilent: true });
  await app.open();
  await app.signInAs(phone);
  await app.open("/pages/chat/index/index");
  const send = async (text: string) => {
    await app.type("新消息", text);
    await app.tap("发送");
    await app.sees("重新发送");
  };

  await app.page.route(sending, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await send("已经到了");
  await app.tap("重新发送");
  await app.seesNo("重新发送");
  await app.page.unroute(sending);

  await app.page.route(sending, (route) => route.abort());
  await send("还没到");
  await app.page.unroute(sending);
  await app.reload();
  await app.tap("重新发送");
  await app.seesNo("重新发送");

  await app.reload();
  await app.sees("还没到");
  expect(await app.find("已经到了").count()).toBe(1);
  expect(await app.find("还没到").count()).toBe(1);
});

test("last month's recipe is found by one word, and read where it stood", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000004");
  await app.open("/pages/chat/index/index");
  await app.tap("查找聊天记录");
  const field = app.page.getByPlaceholder("搜索");
  await field.fill("食谱");
  await field.press("Enter");
  await app.page.getByText("虾仁100克").tap();
  await app.sees("一周减脂食谱.pdf");
  await app.page.getByText("虾仁100克").filter({ visible: true }).waitFor();
});
