import { expect, test } from "./harness";

test("a lunch goes from the camera to the chat, and comes back with its score", async ({ app }) => {
  await app.open("/pages/example/plan");
  await app.signInAs("13800000006");
  await app.tap("+午餐");
  await app.page.locator(".live-camera video").waitFor();
  await app.tap("主食");
  await app.tap("拍照");
  await app.sees("删除主食照片");
  await app.tap("打卡");
  await app.back();
  await app.tap("拍照");
  await app.sees("删除蛋白质照片");
  await app.phone((phone) => phone.set({ answers: { files: ["/up/match/meal-1.png"] } }));
  await app.tap("蔬菜");
  await app.tap("相册");
  await app.sees("删除蔬菜照片");
  await app.tap("打卡");
  await app.page.locator("textarea").fill("杂粮饭1拳，西蓝花2拳");

  await app.page.route(/uploadFile/, (route) => route.abort(), { times: 1 });
  await app.tap("确定打卡");
  await app.page.getByText(/^上传图片时发生错误:/).waitFor();
  const sent = app.page.waitForRequest(/menuClockIn/);
  await app.page.getByText("确定打卡").dblclick();
  expect((await sent).postDataJSON()).toMatchObject({ clockInPathList: [/./, /./, /./] });

  await app.sees("你的午餐我看过啦，点评在餐单里～");
  await app.open("/pages/example/plan");
  await app.sees("已评");
  await app.tap("+午餐");
  await app.sees("营养师点评");
  await app.sees("油稍多");
});

test("a meal of last week is booked on its own day, and shows there at once", async ({ app }) => {
  const day = new Date(Date.now() - 7 * 86_400_000).toISOString().slice(0, 10);
  await app.open("/pages/example/plan");
  await app.signInAs("13800000001");
  await app.open(`/pages/plan/new-diet-plan/new-diet-plan?selectDate=${day}&current=0`);
  await app.tap("补打卡");
  await app.phone((phone) => phone.set({ answers: { files: ["/up/match/meal-1.png"] } }));
  await app.tap("相册");
  await app.sees("删除整体照片");
  await app.tap("打卡");
  await app.page.locator("textarea").fill("燕麦粥");
  await app.tap("确定打卡");
  await app.sees("(待点评)");
  await app.tap("前一天");
  await app.sees("补打卡");
});

test("dishes are judged by swipes, also under the name of their kind", async ({ app }) => {
  await app.open("/pages/example/plan");
  await app.signInAs("13800000003");
  await app.open("/pages/plan/favorite-food/favorite-food");
  await app.sees("主食");
  await app.page.locator(".page.is-top:not(.slides-in)").waitFor(); // takes touches now
  const touches = await app.page.context().newCDPSession(app.page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", x?: number) =>
    touches.send("Input.dispatchTouchEvent", {
      type,
      touchPoints: x === undefined ? [] : [{ x, y: 400 }],
    });
  for (const [way, next] of [
    [80, "蒸红薯"],
    [-80, "水煮玉米"],
  ] as const) {
    await touch("touchStart", 195);
    for (const part of [0.3, 0.6, 1]) await touch("touchMove", 195 + way * part);
    await touch("touchEnd");
    await expect.poll(() => app.page.locator(".card strong").first().textContent()).toBe(next);
  }
  await app.open("/pages/plan/favorite-food-total/favorite-food-total");
  await app.sees("杂粮饭");
  await app.seesNo("蒸红薯");
});
