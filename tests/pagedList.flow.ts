import { expect, test } from "./harness";

test("a long list loads on as it is read, offers a failed page again and keeps its place", async ({
  app,
}) => {
  await app.open("/gallery?show=paged-list");
  const area = app.page.locator(".page.is-top .page-body");
  const toTheEnd = () => area.evaluate((element) => element.scrollTo(0, element.scrollHeight));
  await app.sees("第 1 条");
  await app.page.getByLabel("被拒").check();
  await toTheEnd();
  await app.sees("第 21 条");
  await toTheEnd();
  await app.sees("加载失败，点击重试");
  await app.page.getByLabel("正常").dispatchEvent("click");
  // A tap would scroll there first, which asks again, too.
  await app.find("加载失败，点击重试").dispatchEvent("click");
  await app.sees("第 41 条");
  await toTheEnd();
  await app.sees("第 60 条");
  expect(await app.page.locator(".paged-list .row").count()).toBeLessThan(20);

  await app.open("/gallery");
  await app.back();
  await app.sees("第 60 条");
  expect(await area.evaluate(({ scrollTop }) => scrollTop)).toBeGreaterThan(4000);
});

test("what grows above a list neither moves nor blanks the rows that are read", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000004");
  const thread = { objectId: "5003", objectType: "Media", userObjectNickName: "林小满" };
  const list = Array.from({ length: 20 }, (_, id) => ({ ...thread, id, content: `第${id}条回复` }));
  await app.page.route("**/reply/get?*", (route) =>
    route.fulfill({ json: { code: 200, data: { ...thread, id: "c", content: "好" } } }),
  );
  await app.page.route("**/reply/findAllTow*", (route) =>
    route.fulfill({ json: { code: 200, data: { list, totalCount: 20 } } }),
  );
  await app.open("/pages/find/has-emoji-reply-detail/has-emoji-reply-detail?replyId=c");
  await app.sees("第0条回复");
  const scrollTo = (row: number) =>
    app.find(`第${row}条回复`).evaluate((text) => text.scrollIntoView({ block: "start" }));
  const placeOf = async (row: number) => (await app.find(`第${row}条回复`).boundingBox())?.y ?? 0;

  await scrollTo(0);
  await scrollTo(5);
  const place = await placeOf(7);
  await app.page.locator(".comment").evaluate((comment) => (comment.style.height = "3000px"));
  await expect.poll(() => placeOf(7)).toBeCloseTo(place, -1);
  await scrollTo(9);
  await app.sees("第13条回复");
});

test("pages that replace each other turn once for each drag", async ({ app }) => {
  const { page } = app;
  const arrived: (string | null)[] = [];
  page.on("requestfinished", (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (/weight/i.test(pathname) && searchParams.get("endTime"))
      arrived.push(searchParams.get("pageIndex"));
  });
  await app.open();
  await app.signInAs("13800000004");
  await app.open("/pages/my/life-record/life-record");
  await app.sees("对比上一次");
  await app.tap("结束日期");
  await app.tap("确定");
  await app.tap("搜索");
  await app.sees("对比上一次");

  const finger = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...places: number[]) =>
    finger.send("Input.dispatchTouchEvent", {
      type,
      touchPoints: places.map((y) => ({ x: 195, y })),
    });
  for (const pages of [
    ["1", "2"],
    ["1", "2", "3"],
  ]) {
    await touch("touchStart", 830);
    for (let y = 820; y > 10; y -= 10) {
      await touch("touchMove", y);
      await page.waitForTimeout(10);
    }
    await touch("touchEnd");
    await expect.poll(() => arrived).toEqual(pages);
  }
});
