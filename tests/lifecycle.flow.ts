import { expect, test } from "./harness";
import { AppOnPhone } from "./harness/app";

const member = "13800000004";
const countries = "/pages/login/select-country/select-country";

const stayAway = ({ page }: AppOnPhone, seconds: number) =>
  page.evaluate((ms) => {
    window.standIn?.hide();
    window.standIn?.passTime(ms);
    window.standIn?.show();
  }, seconds * 1000);

test("signed out, the app asks for a sign-in at the start and after every absence", async ({
  app,
}) => {
  await app.open();
  await app.sees("您还没有登录");
  await app.tap("关闭");
  await app.seesNo("您还没有登录");
  await stayAway(app, 1);
  await app.sees("您还没有登录");
});

test("the sockets outlive short absences, and come back after a long one or a lost network", async ({
  app,
}) => {
  const opened: string[] = [];
  app.page.on("websocket", (socket) => {
    const kind = /link\w+/.exec(socket.url())?.[0];
    if (kind) opened.push(kind);
  });
  const both = ["linkChatWebSocket", "linkInformWebSocket"];
  const isAsked = () => app.page.waitForResponse(/getTokenOnLineStatus/);

  await app.open();
  await app.signInAs(member);
  await expect.poll(() => opened).toEqual(both);
  await app.open(countries);

  await Promise.all([isAsked(), stayAway(app, 119)]);
  expect(opened).toHaveLength(2);
  await stayAway(app, 181);
  await expect.poll(() => opened).toEqual([...both, ...both]);

  await app.phone((phone) => phone.set({ isOffline: true }));
  await app.phone((phone) => phone.set({ isOffline: false }));
  await Promise.all([isAsked(), stayAway(app, 1)]);
  await expect.poll(() => opened).toHaveLength(6);

  expect(app.path).toBe(countries);
  await Promise.all([app.page.waitForEvent("load"), stayAway(app, 601)]);
  await app.sees("苏晚晴");
});

test("after a long absence the app starts anew once its address answers, and opens what was tapped", async ({
  app,
}) => {
  await app.open();
  await app.sees("您还没有登录");
  await app.page.waitForLoadState("networkidle");
  await app.page.context().setOffline(true);
  await app.page.evaluate((url) => {
    window.standIn?.hide();
    window.standIn?.passTime(601_000);
    window.standIn?.tapNotification({ payload: { url } });
  }, countries);
  expect(app.path).toBe(countries);
  await Promise.all([app.page.waitForEvent("load"), app.page.context().setOffline(false)]);
  await app.sees("选择国家和地区");
  await app.back();
  await app.sees("分享APP");
});

test("a sign-in on another phone ends the one here", async ({ app, server }) => {
  await app.open();
  const listening = app.page.waitForEvent("websocket", (socket) =>
    socket.url().includes("linkInformWebSocket"),
  );
  await app.signInAs(member);
  await (await listening).waitForEvent("framesent");
  await app.open(countries);
  await app.sees("选择国家和地区");
  await server.post("/user-center/login/accountPasswordLogin", {
    mobile: member,
    password: "123456",
    pushId: "another phone",
  });
  await app.sees("您的账号在其他地方登录，当前账号已被迫下线");
  await app.tap("确定");
  await app.sees("您还没有登录");
  expect(app.path).toBe("/pages/example/index");
});

test("a tab of the browser follows whoever signs in beside it", async ({ app, server }) => {
  await app.open("/pages/my/personal-data/personal-data");
  await app.signInAs("13800000005");
  await app.sees("何静怡");
  const beside = new AppOnPhone(await app.page.context().newPage(), server.origin);
  await beside.open();
  await beside.signInAs("13800000004");
  await app.sees("苏晚晴");
  await app.seesNo("何静怡");
});

test("a shortcut waits for the sign-in, and doesn't disturb it", async ({ app }) => {
  await app.open();
  await app.phone((phone) => phone.tapShortcut("drinkClock"));
  await app.tap("立即登录");
  await app.sees("手机号登录");
  await stayAway(app, 30);
  await app.sees("手机号登录");
  await app.back();
  await app.signInAs(member);
  await expect.poll(() => app.path).toBe("/pages/plan/drink-plan/drink-plan");
  await app.back();
  await stayAway(app, 1);
  await app.sees("苏晚晴");
});
