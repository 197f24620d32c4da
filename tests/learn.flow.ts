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
  await app.page.locator("video").evaluate((video: HTMLVideoElement) => (video.currentTime = 30));
  await app.sees("第一遍视频不能拖动快进噢，看完一遍后可以拖动");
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
  await app.page.locator("img[src='/new-side.png']").waitFor();
  const sent = app.page.waitForRequest("**/addSurveyResult");
  await app.tap("提交");
  expect((await sent).postDataJSON()).toMatchObject({
    recommendId: "survey",
    items: [{ answeredValue: "你好" }, { answeredValue: "/front.png,/new-side.png" }],
  });
});
