import { test } from "./harness";
import type { AppOnPhone } from "./harness/app";

const plan = "/pages/example/plan";

async function openPlan(app: AppOnPhone, user: string) {
  await app.open(plan);
  await app.signInAs(user);
}

test("every tapped glass is recorded once, also over a page change and a lost network", async ({
  app,
}) => {
  const isOffline = (isOffline: boolean) =>
    app.page.evaluate((isOffline) => window.standIn?.set({ isOffline }), isOffline);
  const drink = async (glasses: number) => {
    for (let glass = 0; glass < glasses; glass++) await app.tap("喝一杯水");
  };
  await openPlan(app, "13800000003");
  await drink(4);
  await app.tap("首页");
  await app.tap("计划");
  await drink(2);
  await app.sees("600");

  await isOffline(true);
  await drink(3);
  await app.sees("喝水打卡发生错误:请求出错,稍后重试");
  await app.sees("900");
  await Promise.all([app.page.waitForResponse(/plan\/drink\?/), isOffline(false)]);
  await drink(1);
  await app.page.reload();
  await app.sees("1000");
});

test("a weigh-in from the board shows there", async ({ app }) => {
  await openPlan(app, "13800000004");
  await app.phone((phone) => phone.set({ answers: { scale: { kind: "TESC", weight: 65.3 } } }));
  await app.tap("上称打卡");
  await app.sees("打卡成功");
  await app.sees("体重记录");
  await app.tap("取消"); // yesterday is summed up another time
  await app.leavePage();
  await app.leavePage();
  await app.sees("65.3");
});

test("the chat's badge counts new messages on every tab, and after an absence tells only of some", async ({
  app,
  server,
}) => {
  await app.open();
  await app.signInAs("13800000003");
  await app.sees("1");
  for (const text of ["早上好", "早餐吃了吗？"]) {
    await server.post("/stand-in/chat", { phone: "13800000003", text });
  }
  await app.sees("3");
  await app.tap("计划");
  await app.sees("3");
  await app.phone((phone) => phone.hide());
  await app.phone((phone) => phone.show());
  await app.sees("1");
});
