import { expect, test } from "./harness";
import type { AppOnPhone } from "./harness/app";

const weightClock = "/pages/home/weight-clock/weight-clock";
const weightNote = "/pages/home/weight-note/weight-note";

const press = (app: AppOnPhone, name: string) =>
  app.page.getByRole("button", { name, exact: true }).tap();

/** A user beside a scale. */
async function openWeightClock(app: AppOnPhone, user: string, query = "") {
  await app.open();
  await app.signInAs(user);
  await app.phone((phone) => phone.set({ answers: { scale: { kind: "TESC", weight: 65 } } }));
  await app.open(weightClock + query);
}

test("whoever steps on the scale comes to the weight note, with the day signed", async ({
  app,
}) => {
  await openWeightClock(app, "13800000001", "?isClock=true");
  await app.sees("已连续签到0天");
  await app.sees("正在读取数据中...");
  await app.sees("打卡成功");
  await expect.poll(() => app.path).toBe(weightNote);

  await app.back();
  await app.sees("已连续签到1天");
  await app.tap("查看更多");
  await app.sees("连续打卡");
  await app.tap("去打卡");
  await expect.poll(() => app.path).toBe(weightClock);
  await app.sees("已连续签到1天");
});

test("a weight that nobody has can be typed again", async ({ app }) => {
  await openWeightClock(app, "13800000002");
  for (const [keys, reply] of [
    ["650", "体重数据异常，请重新上称"],
    ["65.5", "打卡成功"],
  ] as const) {
    await press(app, "手动录入");
    for (const key of keys) await press(app, key);
    await press(app, "确定");
    await app.sees(reply);
  }
  await expect.poll(() => app.path).toBe(weightNote);
});

test("a scale isn't read any more once its page is left", async ({ app }) => {
  await openWeightClock(app, "13800000003");
  await press(app, "上称");
  await app.sees("正在读取数据中...");
  await app.back();
  await app.seesNo("正在读取数据中...");
  await app.page.waitForTimeout(2500);
  expect(app.path).toBe("/pages/example/index");
  await app.open(weightClock);
  await app.sees("已连续签到0天");
});

test("an iPhone whose user has refused leads to its settings", async ({ app }) => {
  await openWeightClock(app, "13800000004");
  await app.phone((phone) => phone.set({ platform: "ios", permissions: { location: -1 } }));
  await press(app, "上称");
  await app.tap("去设置");
  await app.tap("全部允许");
  await press(app, "上称");
  await app.sees("打卡成功");
  await expect.poll(() => app.path).toBe(weightNote);
});
