import { expect, test } from "./harness";

const newcomer = "13800000008";
const member = "13800000004";

test("a new member watches her first task, confirms her kit and reads her notice", async ({
  app,
}) => {
  await app.open();
  await app.signInAs(newcomer);
  await app.sees("你在Tarvina减脂第0天");
  await app.sees("看完减脂启动视频");
  await app.tap("去完成");
  // That she has watched it is told again once the line is back.
  await app.page.route("**/setFinishStatus*", (route) => route.abort(), { times: 1 });
  await app.page.locator("video").evaluate(async (video: HTMLVideoElement) => {
    video.muted = true;
    video.playbackRate = 4;
    await video.play();
  });
  await app.sees("确认减脂开始日期");

  await app.tap("确认收货");
  await app.sees("请确定是否已经到货");
  await app.tap("确定");
  await expect.poll(() => app.path).toBe("/pages/chat/index/index");
  await app.open("/pages/example/index");
  await app.seesNo("减脂工具箱物流信息");
  const home = app.page.locator(".page-body", { hasText: "Tarvina专业服务" });
  await home.evaluate((body) => body.scrollTo(0, 600));

  await app.open("/pages/example/my");
  const dot = app.page.getByLabel("消息").locator("b");
  await dot.waitFor();
  await app.tap("消息");
  await app.page.getByText("欢迎加入Tarvina").tap();
  await expect.poll(() => app.path).toBe("/pages/example/plan");
  await app.open("/pages/example/my");
  await dot.waitFor({ state: "hidden" });

  await app.tap("去完成");
  await app.sees("你在Tarvina减脂第0天");
  await expect.poll(() => home.evaluate((body) => body.scrollTop)).toBe(0);
});

test("a member reports a fault with a recording, and ends an older ticket", async ({ app }) => {
  await app.open("/pages/my/feedback-write/feedback-write");
  await app.signInAs(member);
  await app.open("/pages/my/feedback-write/feedback-write");
  await app.tap("功能问题");
  await app.type("请输入", "曲线 100% & 不动");
  await app.type("请输入微信号或者电话号码", "wanqing");
  await app.tap("添加");
  const chooser = app.page.waitForEvent("filechooser");
  await app.tap("视频");
  await (await chooser).setFiles("server/media/sample.mp4");
  await app.sees("上传图片/录屏（1/8）");
  await app.tap("提交");

  await app.sees("反馈内容:曲线 100% & 不动");
  await app.page.getByText("上称之后").tap();
  await app.tap("已解决");
  await app.seesNo("未解决");
  await app.back();
  await expect.poll(() => app.find("已解决").count()).toBe(2);
});

test("what is saved late shows in its own row, and leaves the sheet that is open then", async ({
  app,
}) => {
  await app.open("/pages/my/personal-data/personal-data");
  await app.signInAs(newcomer);
  await app.page.route("**/updateUser*", async (route) => {
    const response = await route.fetch();
    await app.tap("取消");
    await app.tap("目标体重");
    await app.sees("选择目标体重");
    await route.fulfill({ response });
  });
  await app.tap("身高");
  await app.page.getByLabel("刻度尺").press("ArrowRight");
  await app.tap("确定");
  await app.sees("161cm");
  await app.sees("选择目标体重");
});

test("who has forgotten her password finds everything as she left it", async ({ app, server }) => {
  await app.open();
  await app.signInAs(member);
  await app.open("/pages/my/personal-data/personal-data");
  await app.tap("昵称");
  await app.type("请输入昵称", "a&b%");
  await app.compose("2#");
  await app.page.keyboard.press("Enter");
  await app.sees("a&b%2#");
  await app.tap("退出登陆");
  await app.tap("确定");
  await app.tap("立即登录");

  await app.tap("密码登录");
  await app.tap("忘记密码");
  await app.type("请输入手机号码", member);
  await app.tap("获取验证码");
  await app.type("请输入验证码", await server.smsCode(member));
  await app.type("请输入新密码(6-24位)", "remembered");
  await app.tap("确认");

  await app.type("请输入您的密码", "remembered");
  await app.type("请输入手机号码", member);
  await app.page.getByRole("checkbox").check();
  await app.tap("登录");
  await app.sees("a&b%2#");
});
