import type { Route } from "playwright-core";
import { expect, test } from "./harness";
import type { AppOnPhone } from "./harness/app";
import type { FlowServer } from "./harness/server";

const phone = "13800000004";
const sending = "**/appSendChatLog/sendMsgText";

/** Opens the member's conversation with a dietitian who does only what she is told to. */
async function enterRoom(app: AppOnPhone, server: FlowServer) {
  await server.post("/stand-in/chat", { phone, isSilent: true });
  await app.open();
  await app.signInAs(phone);
  await app.open("/pages/chat/index/index");
}

async function say(app: AppOnPhone, text: string) {
  await app.type("新消息", text);
  await app.tap("发送");
}

test("the dietitian reads a message, types, and answers it", async ({ app, server }) => {
  const dietitian = (does: object) => server.post("/stand-in/chat", { phone, ...does });
  await dietitian({ isSilent: true });
  await app.open();
  await app.signInAs(phone);
  await app.open("/pages/example/plan");
  await app.find("咨询").last().tap();
  await app.sees("减脂服务群(在线)");
  await say(app, "早上好[太阳]");
  await app.sees("未读");
  await dietitian({ act: "已读" });
  await app.seesNo("未读");
  await dietitian({ act: "输入" });
  await app.sees("营养教练正在输入中...");
  await dietitian({ act: "停止输入", text: "昨晚睡得怎么样？" });
  await app.sees("昨晚睡得怎么样？");
  await app.sees("减脂服务群(在线)");
});

test("a word is sent that the keyboard still composes, and a double tap opens no menu", async ({
  app,
  server,
}) => {
  await enterRoom(app, server);
  await app.tap("新消息");
  await app.compose("haode");
  await app.find("发送").dblclick();
  await app.sees("haode");
  expect(await app.find("更多").count()).toBe(1);
  expect(await app.find("新消息").inputValue()).toBe("");
});

test("on a slow line, the read mark tells whether a message had arrived when the dietitian read", async ({
  app,
  server,
}) => {
  await enterRoom(app, server);
  for (const hasArrived of [false, true]) {
    await say(app, "早上好");
    await app.sees("未读");
    const read = async (route: Route) => {
      const response = hasArrived ? await route.fetch() : undefined;
      await server.post("/stand-in/chat", { phone, act: "已读" });
      await app.seesNo("未读");
      await (response ? route.fulfill({ response }) : route.continue());
    };
    await app.page.route(sending, read, { times: 1 });
    await say(app, "在吗");
    const last = app.page.locator(".message-scroller .row").last();
    await last.getByText(hasArrived ? "已读" : "未读").waitFor();
  }
});

test("what a member reads as it comes is not told as new, in the room or on the tabs", async ({
  app,
  server,
}) => {
  const newcomer = "13800000008";
  const write = (text: string) => server.post("/stand-in/chat", { phone: newcomer, text });
  const badge = app.page.locator(".page.is-top nav b");
  await app.open();
  await app.signInAs(newcomer);
  await badge.waitFor();
  await app.open("/pages/chat/index/index");
  await app.sees("减脂服务群(在线)");
  // The first ones leave room on the screen, the last ones don't.
  for (let count = 1; count <= 12; count++) {
    await write(`第${count}杯水`);
    await app.sees(`第${count}杯水`);
    expect(await app.page.getByText("条新消息").count()).toBe(0);
  }

  // What is unread as the app shows comes late: she has read it, and left.
  const check = "**/selectUserIsExistUnread";
  let leave = () => {};
  const left = new Promise<void>((resolve) => (leave = resolve));
  await app.phone((phone) => phone.hide());
  await write("睡前再喝一杯");
  await app.page.locator(".page.is-top").getByText("睡前再喝一杯").waitFor();
  await app.page.route(check, async (route) => {
    const response = await route.fetch();
    await left;
    await route.fulfill({ response });
  });
  await app.phone((phone) => phone.show());
  await app.back();
  await app.sees("叶知秋");
  const answer = app.page.waitForResponse(check);
  leave();
  await answer;
  expect(await badge.count()).toBe(0);
  await write("睡前别喝了");
  await badge.getByText("1", { exact: true }).waitFor();
});

test("a message that got no answer waits over a reload, and is sent once", async ({
  app,
  server,
}) => {
  await enterRoom(app, server);
  const send = async (text: string) => {
    await say(app, text);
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

test("texts and photos reach the dietitian in their order, and no text waits for a photo", async ({
  app,
  server,
}) => {
  await enterRoom(app, server);
  const arrived: string[] = [];
  app.page.on("requestfinished", (request) => {
    if (!/sendMsg(Text|File)/.test(request.url())) return;
    const { msg, originalFilename } = request.postDataJSON();
    arrived.push(msg ?? originalFilename);
  });
  /** The first one has to wait, those that follow could overtake it. */
  async function holdUpFirst(url: string, wait: () => Promise<unknown>) {
    let isFirst = true;
    await app.page.route(url, async (route) => {
      if (isFirst) {
        isFirst = false;
        await wait();
      }
      await route.continue();
    });
  }
  await holdUpFirst("**/uploadFile", () => expect.poll(() => arrived).toHaveLength(2));
  await holdUpFirst(sending, () => new Promise((resolve) => setTimeout(resolve, 2000)));

  await app.phone(({ set }) =>
    set({ answers: { files: ["/up/duvize/Image/meal-1.png", "/up/duvize/Image/meal-2.png"] } }),
  );
  await app.tap("更多");
  await app.tap("相册");
  for (const text of ["不要吃", "苹果可以吃"]) {
    await say(app, text);
  }
  await expect.poll(() => arrived).toEqual(["不要吃", "苹果可以吃", "meal-1.svg", "meal-2.svg"]);
});

test("what a lost line has swallowed is made good in the open room", async ({ app, server }) => {
  const dietitian = (does: object) => server.post("/stand-in/chat", { phone, ...does });
  const isOffline = (is: boolean) =>
    app.phone(is ? ({ set }) => set({ isOffline: true }) : ({ set }) => set({ isOffline: false }));
  await enterRoom(app, server);
  await say(app, "我到了");
  await app.sees("未读");
  await dietitian({ act: "输入" });
  await app.sees("营养教练正在输入中...");

  await isOffline(true);
  await dietitian({ act: "已读" });
  await dietitian({ act: "停止输入", text: "路上小心" });
  const report = /appUpdateChatLogReadStatus/;
  const isReported = () => app.page.waitForResponse(report);
  const caughtUp = isReported();
  await isOffline(false);
  await app.sees("路上小心");
  await app.sees("减脂服务群(在线)");
  await app.seesNo("未读");

  await caughtUp;
  await app.page.route(report, (route) => route.abort(), { times: 1 });
  const isLost = app.page.waitForEvent("requestfailed");
  await dietitian({ text: "到家了吗？" });
  await isLost;
  await isReported();
});

test("a conversation that got lost as the room opened comes after what is written meanwhile", async ({
  app,
  server,
}) => {
  await server.post("/stand-in/chat", { phone, text: "今天吃什么？" });
  await app.page.route("**/selectChatLogMsg", (route) => route.abort(), { times: 1 });
  await enterRoom(app, server);
  await app.sees("加载失败，点击重试");
  await server.post("/stand-in/chat", { phone, text: "在吗？" });
  await app.sees("在吗？");
  await app.sees("今天吃什么？");
});

test("a film stands between the pictures of the conversation, and plays there", async ({
  app,
  server,
}) => {
  for (const act of ["图片", "视频", "图片"]) await server.post("/stand-in/chat", { phone, act });
  await server.post("/stand-in/chat", { phone, text: "就这样做" });
  await enterRoom(app, server);
  // The one right above these words: while the list jumps to its end, the last one drawn is another.
  await app.find("就这样做").locator("xpath=preceding::img[@alt='图片'][1]").tap();
  const viewer = app.page.locator(".preview-image");
  // Once the conversation's other pictures have come, the film waits beside the last one.
  const film = viewer.getByLabel("播放");
  await expect.poll(async () => (await film.boundingBox())?.x).toBeLessThan(0);
  const { mouse } = app.page;
  await mouse.move(100, 400);
  await mouse.down();
  await mouse.move(300, 400);
  await mouse.up();
  await film.tap();
  const isPlaying = () =>
    viewer.locator("video").evaluate((video: HTMLVideoElement) => !video.paused);
  await expect.poll(isPlaying).toBe(true);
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
