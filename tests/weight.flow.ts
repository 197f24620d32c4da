import dayjs from "dayjs";
import { expect, test } from "./harness";
import type { AppOnPhone } from "./harness/app";

const weightNote = "/pages/home/weight-note/weight-note";

async function openNote(app: AppOnPhone, user: string) {
  await app.open();
  await app.signInAs(user);
  await app.open(weightNote);
}

test("the initial weight waits for an answer over lost requests and a call", async ({ app }) => {
  const confirmed: string[] = [];
  app.page.on("request", (request) => {
    if (request.url().includes("confirmOriginalWeight")) confirmed.push(request.url());
  });
  await app.open();
  await app.signInAs("13800000002");
  await app.page.route("**/getWeightCurve?*", (route) => route.abort(), { times: 1 });
  const secondTry = app.page.waitForResponse("**/getWeightCurve?*");
  await app.open(weightNote);
  await app.sees("确认初始体重");
  await secondTry;

  await app.page.route("**/selectHealthReport?*", (route) => route.abort(), { times: 1 });
  const reportAfterAll = app.page.waitForResponse("**/selectHealthReport?*");
  await app.phone((phone) => phone.hide());
  await app.phone((phone) => phone.show());
  await reportAfterAll;
  await app.sees("确认初始体重");
  expect(confirmed).toEqual([]);

  await app.page.getByRole("button", { name: "确定" }).tap();
  await expect.poll(() => app.path).toBe("/pages/chat/index/index");
  expect(confirmed).toHaveLength(1);
  await app.open(weightNote);
  await app.sees("近7天");
  await app.seesNo("确认初始体重");
});

test("whoever weighs in again for the initial weight sees it change", async ({ app }) => {
  await openNote(app, "13800000008");
  await app.tap("重新上称");
  await app.tap("手动录入");
  for (const key of "66") await app.page.getByRole("button", { name: key, exact: true }).tap();
  await app.tap("确定");
  await expect.poll(() => app.find("修改初始体重").textContent()).toContain("66kg");
});

test("the curve is that of the period chosen last, and each figure is explained", async ({
  app,
}) => {
  await openNote(app, "13800000004");
  await app.tap("取消");
  await app.sees("体脂率");
  await app.page.route("**/getWeightCurve?*type=2", async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 600));
    await route.continue();
  });
  const late = app.page.waitForResponse("**/getWeightCurve?*type=2");
  await app.tap("近30天");
  await app.tap("近7天");
  await late;
  await app.page.locator(".line-chart .plot").tap({ position: { x: 2, y: 60 } });
  await app.sees(dayjs().subtract(6, "day").format("YYYY-MM-DD"));

  await app.tap("体脂率");
  await app.sees("单位：%");
  await app.tap("基础代谢");
  await app.sees("单位：大卡");
});

test("whoever reaches the target sends a friend the poster of the curve", async ({ app }) => {
  await openNote(app, "13800000005");
  await app.phone((phone) => phone.set({ answers: { share: "send" } }));
  const poster = app.page.waitForResponse("**/createReachTargetWeightPoster?*");
  await app.tap("查看详情");
  await app.sees("13.8kg");
  await poster;
  await app.page.getByLabel("分享").tap();
  await app.tap("微信");

  const shared = () =>
    app.phone(({ calls }) => calls.find(({ name }) => name === "chatProvider.share")?.input[0]);
  await expect.poll(shared).toMatchObject({
    scene: "WXSceneSession",
    content: { kind: "image", imageUrl: expect.stringContaining("/composed/") },
  });

  await app.open();
  const told = app.page.waitForResponse("**/selectCompleteJump");
  await app.open(weightNote);
  await told;
  await app.sees("56.4");
  await app.seesNo("达成目标体重");
});
