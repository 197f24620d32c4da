import { expect, test } from "./harness";
import type { AppOnPhone } from "./harness/app";
import type { FlowServer } from "./harness/server";

const payload = {
  title: "李沐然",
  content: "早餐搭配得很棒",
  url: "/pages/login/select-country/select-country",
};

/**
 * The dietitian writes until the phone tells of it. Its push line can need some seconds to come back,
 * and the word that the chat was left can be slower than she.
 */
async function notify(app: AppOnPhone, server: FlowServer) {
  const isTold = async () => {
    await server.post("/stand-in/chat", { phone: "13800000004", text: payload.content });
    return app.find("打开").count();
  };
  await expect.poll(isTold, { interval: 1000 }).toBe(1);
}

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

test("a message of the dietitian reaches the app in the background, though a photo lies over it", async ({
  app,
  server,
}) => {
  await app.open();
  await app.signInAs("13800000004");
  const write = (does: object) => server.post("/stand-in/chat", { phone: "13800000004", ...does });
  const photo = app.page.locator(".van-image-preview");
  async function followNotification() {
    await photo.waitFor();
    await app.phone((phone) => phone.hide());
    await notify(app, server);
    await app.tap("打开");
    await expect.poll(() => app.path).toBe("/pages/chat/index/index?chatTableId=chat-1004");
    await photo.waitFor({ state: "detached" });
  }
  await app.open("/pages/plan/new-diet-plan/new-diet-plan?index=0&current=0");
  await app.tap("查看第1张照片");
  await followNotification();

  await write({ act: "图片" });
  await write({ text: "像这样搭配" });
  await app.sees("像这样搭配");
  // A sticker stands above it, which opens no viewer.
  await app.page.locator(".chat-image[src*='/meal-']").last().tap();
  await followNotification();
});

test("a message reaches whoever left the chat while the line was lost", async ({ app, server }) => {
  await app.open();
  await app.signInAs("13800000004");
  await app.open("/pages/chat/index/index");
  await app.sees("减脂服务群(在线)");
  await app.phone(({ set, hide }) => {
    set({ isOffline: true });
    hide();
  });
  await app.phone(({ set }) => set({ isOffline: false }));
  await notify(app, server);
});
