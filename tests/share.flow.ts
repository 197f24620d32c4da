import { expect, test } from "./harness";
import type { AppOnPhone } from "./harness/app";

async function openSample(app: AppOnPhone, name: string) {
  await app.open();
  await app.signInAs("13800000004");
  await app.open(`/gallery?show=${name}`);
}

const shares = (app: AppOnPhone) =>
  app.phone(({ calls }) =>
    calls.filter(({ name }) => name === "chatProvider.share").map(({ input }) => input[0]),
  );

async function swipeLeft({ page }: AppOnPhone) {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...places: number[]) =>
    finger.send("Input.dispatchTouchEvent", {
      type,
      touchPoints: places.map((x) => ({ x, y: 300 })),
    });
  await touch("touchStart", 320);
  for (const x of [260, 180, 80]) await touch("touchMove", x);
  await touch("touchEnd");
}

test("the poster that was tapped is shared, though another is in sight when it is made", async ({
  app,
}) => {
  await openSample(app, "kx-share-btn-new");
  await app.phone((phone) => phone.set({ answers: { share: "send" } }));
  await app.tap("卡片、海报、链接");
  await app.tap("生成海报");

  let swiped = () => {};
  const untilSwiped = new Promise<void>((resolve) => (swiped = resolve));
  await app.page.route("**/sharePosterOne", async (route) => {
    await untilSwiped;
    await route.continue();
  });
  await app.tap("微信好友");
  await swipeLeft(app);
  swiped();

  await expect.poll(() => shares(app)).toHaveLength(1);
  const poster = (place: number) => app.page.getByAltText(`海报 ${place}`).getAttribute("src");
  expect(await shares(app)).toEqual([
    { scene: "WXSceneSession", content: { kind: "image", imageUrl: await poster(1) } },
  ]);
  expect(await poster(1)).toContain("/composed/");
  expect(await poster(2)).not.toContain("/composed/");
});

test("in half of a split screen the ways to share stay in reach", async ({ app }) => {
  await openSample(app, "kx-share-btn-new");
  await app.tap("卡片、海报、链接");
  await app.tap("生成海报");
  await app.sees("朋友圈");
  await app.page.setViewportSize({ width: 390, height: 480 });
  await expect.poll(async () => (await app.find("朋友圈").boundingBox())?.y).toBeLessThan(440);
});

test("a tap shares what there is: a single card at once, nothing with a word", async ({ app }) => {
  await openSample(app, "kx-share-btn-new");
  await app.phone((phone) => phone.set({ answers: { share: "send" } }));
  await app.tap("只有卡片");
  await expect.poll(() => shares(app)).toHaveLength(1);
  await app.tap("没有可分享的");
  await app.sees("未有分享信息，请刷新重试或联系管理员！");
  await app.tap("没有分享对象");
  await app.sees("获取分享信息中，请稍后再试");
});

test("an upload that the line breaks says so, and works at the next try", async ({ app }) => {
  await openSample(app, "files");
  await app.phone((phone) =>
    phone.set({ answers: { files: [1, 2].map((meal) => `/up/duvize/Image/meal-${meal}.png`) } }),
  );
  await app.page.route("**/mealPlan/images", (route) => route.abort(), { times: 1 });
  await app.tap("上传图片");
  await app.sees("上传图片/视频失败");
  const uploaded = app.page.getByAltText("已上传");
  expect(await uploaded.count()).toBe(0);
  await app.tap("上传图片");
  await expect.poll(() => uploaded.count()).toBe(2);
});
