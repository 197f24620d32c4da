import { expect, test } from "./harness";

test("a visitor's BMI is still there after the sign-in, and is shared under its own id", async ({
  app,
}) => {
  await app.open("/pages/my/bmi-calculate/bmi-calculate");
  for (const [row, confirm] of [
    ["性别", "确定"],
    ["身高", "确认"],
    ["体重", "确认"],
  ] as const) {
    await app.tap(row);
    await app.tap(confirm);
    await app.seesNo(confirm);
  }
  await app.type("请输入年龄", "30");
  await app.tap("开始计算");
  await app.sees("22.9");
  const shareButton = app.page.getByRole("button", { name: "分享", exact: true });
  await shareButton.tap();
  await app.tap("立即登录");
  await app.tap("密码登录");
  await app.page.getByRole("checkbox").check();
  await app.type("请输入手机号码", "13800000004");
  await app.type("请输入您的密码", "123456");
  await app.tap("登录");

  await app.sees("22.9");
  await app.phone((phone) => phone.set({ answers: { share: "send" } }));
  const sharedPath = () =>
    app.phone(({ calls }) => {
      const [input] = calls.findLast(({ name }) => name === "chatProvider.share")?.input ?? [];
      return JSON.stringify(input);
    });
  await expect
    .poll(async () => {
      await shareButton.tap();
      return sharedPath();
    })
    .toMatch(/rmdId=[\w-]{36}/);
});

test("a success case is liked and commented on, and after a reload still is", async ({ app }) => {
  await app.open("/pages/find/success-case/success-case");
  await app.signInAs("13800000006");
  await app.find("点赞").first().tap();
  await app.sees("215");
  await app.page.getByText("小鹿不吃糖").tap();
  await app.sees("戒掉奶茶，换回自己的腰");
  await app.tap("我要评论...");
  await app.type("我要评论..", "我也要把奶茶戒掉");
  await app.page.getByRole("dialog").getByText("发送").tap();
  const comments = app.page.getByRole("heading", { name: "评论 (13人)" });
  await comments.waitFor();
  await app.reload();
  await comments.scrollIntoViewIfNeeded();
  await app.sees("我也要把奶茶戒掉");
  await app.sees("215");
});

test("a like in a member's album shows on the post's card beneath", async ({ app }) => {
  await app.open("/pages/find/home-page/home-page?id=1004");
  await app.signInAs("13800000006");
  await app.tap("ta的成长日记");
  const likes = app.find("点赞").first();
  await expect.poll(() => likes.getAttribute("aria-pressed")).toBe("false");
  await app.open("/pages/find/my-album/my-album?id=1004");
  await app.sees("Ta的相册");
  await app.find("查看").first().tap();
  await app.tap("点赞");
  await app.back();
  await app.sees("Ta的相册");
  await app.back();
  await app.sees("ta的成长日记");
  await expect.poll(() => likes.getAttribute("aria-pressed")).toBe("true");
});
