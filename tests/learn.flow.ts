import type { Page } from "playwright-core";
import { expect, test } from "./harness";
import type { AppOnPhone } from "./harness/app";

/** The ids of the videos that were counted as played. */
function countPlayed(page: Page): string[] {
  const played: string[] = [];
  page.on("request", (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (!pathname.endsWith("/media/statistic") || searchParams.get("type") !== "0") return;
    played.push(searchParams.get("id") ?? "");
  });
  return played;
}

const isPlaying = ({ page }: AppOnPhone) =>
  page.locator("video").evaluate((video: HTMLVideoElement) => !video.paused);

test("a video that was just reached when its page is left starts at the return", async ({
  app,
}) => {
  const played = countPlayed(app.page);
  await app.open();
  await app.signInAs("13800000004");
  await app.open("/pages/find/find");
  await expect.poll(() => played).toEqual(["5001"]);

  await app.page.locator(".video-fall .area").evaluate((area) => {
    area.scrollTo({ top: area.clientHeight, behavior: "instant" });
    setTimeout(() => document.querySelector<HTMLElement>("[aria-label=搜索]")?.click(), 50);
  });
  await expect.poll(() => app.path).toContain("video-search");
  await app.page.waitForTimeout(400);
  expect(played).toEqual(["5001"]);
  expect(await isPlaying(app)).toBe(false);
  await app.back();
  await expect.poll(() => played).toEqual(["5001", "5002"]);
  await expect.poll(() => isPlaying(app)).toBe(true);
});

test("a visitor who leaves the sign-in for a search alone watches on", async ({ app }) => {
  await app.open("/pages/find/video-details/video-details?id=5003");
  const leavePrompt = async () => {
    await app.sees("您还没有登录");
    await app.page.getByRole("dialog").getByLabel("关闭").tap();
    await app.seesNo("您还没有登录");
  };
  await leavePrompt();
  await app.tap("搜索");
  await leavePrompt();
  expect(await isPlaying(app)).toBe(false);
  await app.page
    .locator(".video-fall .area")
    .evaluate((area) => area.scrollTo({ top: area.clientHeight, behavior: "instant" }));
  await expect.poll(() => isPlaying(app)).toBe(true);
});

test("a drag of the progress leads on from where the film is by then", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000004");
  await app.open("/pages/find/video-details/video-details?id=5003");
  await expect.poll(() => isPlaying(app)).toBe(true);
  await app.page.locator(".video-cell:not([inert])").getByLabel("播放进度").tap();
  const film = app.page.locator("video");
  await film.evaluate((video: HTMLVideoElement) => {
    video.pause();
    video.currentTime = 4;
  });
  await app.sees("00:04/00:08");
  const { mouse } = app.page;
  const { y = 0 } = (await app.page.locator(".progress-overlay .strip").boundingBox()) ?? {};
  await mouse.move(100, y + 10);
  await mouse.down();
  await mouse.move(200, y + 10); // a quarter of the width, and so of the film
  await mouse.up();
  await expect
    .poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeCloseTo(6, 0);
});

/** As fast as a first viewing allows. */
const watch = ({ page }: AppOnPhone) =>
  page.locator("video").evaluate(async (video: HTMLVideoElement) => {
    for (let second = 0; second <= 36; second += 2) {
      video.currentTime = second;
      await new Promise((resolve) => video.addEventListener("seeked", resolve, { once: true }));
    }
  });

async function answer({ page }: AppOnPhone, letters: string[]) {
  for (const [place, right] of letters.entries()) {
    await page.getByText(`${place + 1}/${letters.length}`).waitFor();
    for (const letter of right) await page.getByRole("button", { name: `${letter}. ` }).tap();
    await page.locator("footer button").last().tap();
  }
}

test("a level is watched, missed, repeated and passed, and the study card counts it", async ({
  app,
}) => {
  await app.open();
  await app.signInAs("13800000006");
  await app.open("/pages/plan/daily-study/daily-study");
  await app.tap("第1关：为什么会胖（上）");
  await app.tap("去答题");
  await app.tap("确定");
  await app.page.locator("video:fullscreen").waitFor();
  await expect.poll(() => isPlaying(app)).toBe(true);
  await app.page.locator("video").evaluate((video: HTMLVideoElement) => (video.currentTime = 30));
  const overFilm = app.page.locator(":popover-open");
  await overFilm.getByText("第一遍视频不能拖动快进噢，看完一遍后可以拖动").waitFor();
  await watch(app);
  await app.page.locator(".van-popup").getByText("去答题", { exact: true }).tap();
  await app.tap("开始答题");
  await answer(app, ["B", "ABD", "A"]);
  await app.sees("答题未通过！");
  await app.tap("重新答题");
  await app.tap("开始答题");
  await answer(app, ["B", "ABD", "C"]);
  await app.sees("答题通过");
  await app.tap("下一关");
  await app.sees("第2关: 为什么会胖（下）");
  await app.open("/pages/example/plan");
  await app.page.getByText("1/94").waitFor();
});

test("a photo for a shared survey counts, though it arrives when another question is shown", async ({
  app,
}) => {
  await app.open();
  await app.signInAs("13800000001");
  const items = [
    { id: "1", name: "想说的话", type: "longText", items: null, answeredValue: "你好" },
    { id: "2", name: "体型照", type: "bodyShape", items: null, answeredValue: "/front.png," },
  ];
  await app.page.route("**/getNewbieQuestionnaire*", (route) =>
    route.fulfill({ json: { code: 200, data: { id: "survey-1", items } } }),
  );
  let arrive = () => {};
  const left = new Promise<void>((resolve) => (arrive = resolve));
  await app.page.route("**/newTask/images", async (route) => {
    await left;
    await route.fulfill({ json: { code: 200, data: "/new-side.png" } });
  });
  await app.phone((phone) => phone.set({ answers: { files: ["/up/duvize/Image/meal-1.png"] } }));

  await app.open("/pages/common/transfer/transfer?rmdId=survey");
  await app.tap("下一题");
  await app.page.getByRole("button", { name: "上传" }).last().tap();
  await app.find("上一题").dispatchEvent("click"); // before the upload's mask, however slow the tap
  await app.page.getByText("想说的话").waitFor();
  arrive();
  await app.tap("下一题");
  await app.page.locator("img[src='/new-side.png']").waitFor({ state: "attached" }); // no server has it
  const sent = app.page.waitForRequest("**/addSurveyResult");
  await app.tap("提交");
  expect((await sent).postDataJSON()).toMatchObject({
    recommendId: "survey",
    items: [{ answeredValue: "你好" }, { answeredValue: "/front.png,/new-side.png" }],
  });
});
