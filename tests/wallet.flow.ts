import { expect, test } from "./harness";

test("a prospect takes a plan from a consultant's card, and the history names it", async ({
  app,
}) => {
  await app.open("/pages/my/bmi-professional-alculator/bmi-professional-alculator");
  await app.signInAs("13800000007");
  for (const [row, title] of Object.entries({ 身高: "选择身高", 体重: "选择体重" })) {
    await app.tap(row);
    await app.sees(title);
    await app.tap("确认");
    await app.seesNo(title);
  }
  await app.tap("性别");
  await app.tap("确定");
  await app.type("请输入年龄", "30");
  await app.tap("开始计算");
  await app.phone((phone) => phone.set({ answers: { share: "send" } }));
  await app.tap("分享");
  const cardPath = () =>
    app.phone(({ calls }) => {
      const card = calls.find(({ name }) => name === "chatProvider.share");
      return /"path":"([^"]+)"/.exec(JSON.stringify(card ?? ""))?.[1];
    });
  await expect.poll(cardPath).toContain("rmdId=");
  const path = String(await cardPath());

  await app.signInAs("13800000001");
  await app.open(path);
  await app.tap("标准型方案");
  await app.sees("减重曲线图（标准型）");
  await app.tap("确认领取");
  await app.sees("领取成功");
  await app.seesNo("激进型方案");

  await app.open(
    "/pages/my/bmi-professional-calculator-history/bmi-professional-calculator-history",
  );
  await app.signInAs("13800000007");
  await app.sees("最佳标准-标准型方案");
});

test("a withdrawal waits for its review, and is then paid out", async ({ app, server }) => {
  const phone = "13800000004";
  await app.open("/pages/my/assets/assets");
  await app.signInAs(phone);
  await app.sees("1133.4");
  await app.find("提现").first().tap();
  await app.page.getByLabel("提现金额").fill("12.5");
  // The answer is lost, and so is the first look for what has arrived.
  await app.page.route("**/my/gain/withdraw", async (route) => {
    await route.fetch();
    await route.abort();
  });
  await app.page.route("**/financialDetails*", (route) => route.abort(), { times: 1 });
  await app.tap("提交");
  await app.sees("请求出错,稍后重试");
  await app.tap("提交");
  await app.sees("提交成功");
  await app.sees("1120.9");
  await app.tap("提现明细");
  await app.sees("￥12.5");
  expect(await app.find("￥12.5").count()).toBe(1);

  await server.post("/stand-in/review-withdrawal", { phone, isApproved: true }); // an older one
  await server.post("/stand-in/review-withdrawal", { phone, isApproved: true });
  await app.tap("已提现");
  await app.sees("￥12.5");
});

test("a dream is filmed, and the film comes back to it", async ({ app }) => {
  await app.open("/pages/home/realize-dream/realize-dream");
  await app.signInAs("13800000004");
  await app.tap("提高支持率");
  await app.tap("视频");
  await app.tap("确定");
  await app.sees("开始录制");
  await app.reload();
  await app.tap("开始录制");
  await app.sees("00:01");
  await app.tap("停止");
  await app.tap("保存");
  await app.sees("重录");
  const seconds = () =>
    app.page.locator("video").evaluate((video: HTMLVideoElement) => video.duration);
  await expect.poll(seconds).toBeGreaterThan(0.5);
});
