import { expect, test } from "./harness";

test("a prospect answers the survey that a consultant has shared, who reads her figures", async ({
  app,
}) => {
  await app.open();
  await app.signInAs("13800000007");
  await app.open("/pages/example/my");
  await app.tap("售前调查");
  await app.tap("体质与作息调查");
  await app.phone((phone) => phone.set({ answers: { share: "send" } }));
  await app.tap("分享");
  const cardPath = () =>
    app.phone(({ calls }) => {
      const sent = calls.find(({ name }) => name === "chatProvider.share");
      return /pages\/common\/transfer[^"]*/.exec(JSON.stringify(sent?.input ?? ""))?.[0];
    });
  await expect.poll(cardPath).toContain("rmdId=");
  const path = await cardPath();

  await app.signInAs("13800000001");
  await app.open(`/${path}`);
  for (const question of ["您的年龄是？", "您的身高是多少？", "您现在的体重是多少？"]) {
    await app.page.getByText(question).waitFor();
    await app.tap("下一题");
  }
  await app.page.locator(".survey-form").locator("input, textarea").fill("老师");
  await app.tap("下一题");
  await app.page.getByText("十一点前").tap();
  await app.tap("下一题");
  await app.page.getByText("几乎每天").tap();
  await app.tap("提交");
  await app.sees("提交成功");

  await app.signInAs("13800000007");
  await app.open("/pages/my/pre-sale-survey-list/pre-sale-survey-list");
  await app.tap("体质与作息调查");
  await app.tap("查看答卷");
  await app.page.getByText("林小满").tap();
  await app.sees("163cm");
  await app.sees("老师");
});

test("a member rates her dietitian from the notice, which is gone then", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000004");
  await app.sees("体围记录");
  await app.tap("关闭");
  await app.sees("尊贵的TarvinaVIP会员");
  await app.tap("关闭");
  await app.sees("用户满意度调查");
  await app.tap("去填写");
  await app.tap("A.非常满意");
  for (let left = 3; left > 0; left--) await app.tap("下一题");
  await app.tap("提交");
  await app.tap("确定");
  await expect.poll(() => app.path).toBe("/pages/example/index");
  await app.seesNo("用户满意度调查");

  await app.open("/pages/example/my");
  await app.tap("问卷调查");
  await app.tap("满意度评分");
  await app.tap("客户满意度调查");
  await app.sees("非常满意");
});

test("the last lesson, watched and passed, completes the certificate course", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000004");
  await app.open("/pages/find/learn-test/learn-test");
  await app.tap("第7节课.吃动平衡保持好身材");
  const { page } = app;
  const dragTo = (share: number) =>
    page.locator("video").evaluate((video: HTMLVideoElement, to) => {
      video.currentTime = to * video.duration;
    }, share);
  await expect
    .poll(() => page.locator("video").evaluate((video: HTMLVideoElement) => video.duration))
    .toBeGreaterThan(0);

  await page.route("**/finishVideo*", (route) => route.abort());
  const lost = page.waitForRequest("**/finishVideo*");
  await dragTo(0.95);
  await lost;
  const watched = page.waitForResponse("**/finishVideo*");
  await page.unroute("**/finishVideo*");
  await page.locator("video").evaluate((video: HTMLVideoElement) => video.play());
  await watched;

  await app.tap("去测验");
  await page.getByText("（单选题）").first().waitFor();
  for (const [place, right] of ["C", "ABD", "D", "AB"].entries()) {
    const card = page.locator(".page.is-top .page-card").nth(place);
    for (const letter of right) await card.getByText(`${letter}. `).tap();
  }
  await app.tap("提交");
  await app.sees("提交成功");
  await app.tap("确定");
  await app.back();
  await app.sees("，重新检测");
  await app.back();
  await app.sees("恭喜您！完成学业");
});
