import dayjs from "dayjs";
import { afterEach, vi } from "vitest";
import { expect, test } from "./harness";
import type { AppOnPhone } from "./harness/app";

const member = "13800000004";

/** The server's clock, on this day. */
const setClock = (time: string) =>
  vi.setSystemTime(new Date(`${dayjs().format("YYYY-MM-DD")}T${time}`));
afterEach(() => void vi.useRealTimers());

async function openAs(app: AppOnPhone, user: string, path: string) {
  await app.open();
  await app.signInAs(user);
  await app.open(path);
}

test("a day's records: yesterday in five steps, water, and a reminder that comes in time", async ({
  app,
}) => {
  await openAs(app, member, "/pages/example/plan");
  await app.tap("昨日总结");
  for (let step = 0; step < 4; step++) await app.tap("下一步");
  await app.type("写一句鼓励自己的话...", "早睡早起");
  await app.tap("提交");
  await app.sees("已完成");

  await app.tap("喝水记录");
  for (let glass = 0; glass < 3; glass++) await app.tap("喝100ml");
  await app.tap("更多");
  await app.tap("自定义喝水量");
  await app.tap("2500ml");
  await app.tap("确定");
  await app.sees("今日已完成24.0%，还剩1900ml");

  await app.tap("更多");
  await app.tap("喝水提醒");
  await app.tap("添加喝水提醒");
  const hour = app.page.getByRole("slider", { name: "时" });
  for (const key of ["PageDown", "ArrowDown", "ArrowDown", "ArrowDown", "ArrowDown", "ArrowDown"]) {
    await hour.press(key);
  }
  await app.tap("保存");
  await app.sees("15:00");
  setClock("14:59:59");
  await app.page.waitForTimeout(1000);
  setClock("15:00:00");
  await app.sees("该喝水啦，建议喝100ml");

  await app.open("/pages/my/life-record/life-record?selectedIndex=4");
  await app.sees("早睡早起");
  await app.tap("喝水记录");
  await app.sees("（总喝水600ml）");

  // Five weigh-ins hardly fill the screen: the end is near before anybody scrolls.
  await app.tap("上称记录");
  await app.sees("对比上一次");
  await app.page.locator(".is-top .page-body").evaluate((body) => body.scrollTo(0, 9999));
  await expect.poll(() => app.page.locator(".weighing").count()).toBeGreaterThan(5);
});

test("a member opens each chest once, in its hours", async ({ app }) => {
  const [noon, evening] = ["11点-13点开箱", "17点-20点开箱"] as const;
  setClock("12:10:00");
  await openAs(app, "13800000001", "/pages/plan/life-record/life-record");
  await app.tap(noon);
  await app.sees("对不起，会员专属，请先成为会员");

  await openAs(app, member, "/pages/plan/life-record/life-record");
  await app.tap(noon);
  await app.sees("恭喜你");
  await app.tap("确定");
  await app.tap(noon);
  await app.sees("这个宝箱今天已经开过啦");
  await app.tap(evening);
  await app.sees("还没到开箱时间");
  setClock("18:30:00");
  await app.tap(evening);
  await app.sees("谢谢参与");
});

test("girths that are typed on a slow line stay, and are saved once", async ({ app }) => {
  let clockIns = 0;
  await app.page.route(/getUserGirth/, async (route) => {
    await app.page.waitForTimeout(1500);
    await route.continue();
  });
  await app.page.route(/girthClockIn/, async (route) => {
    clockIns += 1;
    await route.continue();
  });
  await openAs(app, member, "/pages/plan/five-circumference/five-circumference");
  await app.type("腰围", "70.5");
  await expect.poll(() => app.find("臀围").last().inputValue()).not.toBe("0");
  expect(await app.find("腰围").last().inputValue()).toBe("70.5");

  await app.find("保存").evaluate((button: HTMLButtonElement) => {
    for (let tap = 0; tap < 3; tap++) button.click();
  });
  await expect.poll(() => app.path).toBe("/pages/example/index");
  expect(clockIns).toBe(1);
});

test("a record that arrives after its page was left shows on the plan tab", async ({ app }) => {
  await openAs(app, "13800000006", "/pages/example/plan");
  const bowel = app.page.locator(".page.is-top .is-bowel");
  await expect.poll(() => bowel.innerText()).toContain("1");
  await app.page.route("**/recordDefecate*", async (route) => {
    const loaded = app.page.waitForResponse(/taskProgress/);
    await app.back();
    await loaded;
    await route.continue();
  });
  await bowel.tap();
  await app.tap("提交");
  await expect.poll(() => bowel.innerText()).toContain("2");
});

test("the plan tab in use at midnight begins the new day", async ({ app }) => {
  await openAs(app, "13800000006", "/pages/example/plan");
  await app.sees("300");
  vi.setSystemTime(Date.now() + 24 * 3600_000);
  await app.phone((phone) => phone.passTime(24 * 3600_000));
  await app.seesNo("300");
  await app.tap("喝一杯水");
  await app.sees("100");
});
