import { expect, test } from "./harness";

const feed = "/pages/example/find-new";
const editor = "/pages/find/publish-dynamic/publish-dynamic";
/** One that still slides in takes no taps. */
const arrivedPage = ".page.is-top:not([class*=slides])";
const textField = "你今天为自己的成长做了哪些事？(必填)";

test("a diary with photos stands first for all, and its author hears of a like and a comment", async ({
  app,
}) => {
  await app.open();
  await app.signInAs("13800000001");
  await app.open(editor);
  await app.phone(({ set }) =>
    set({ answers: { files: ["/up/meal-1.png", "/up/meal-2.png", "/up/meal-3.png"] } }),
  );
  await app.type(textField, "第一次写日记");
  await app.tap("添加");
  await expect.poll(() => app.page.locator(".media-tile").count()).toBe(3);
  await app.tap("发布成长日记");
  await app.sees("发布成功！");
  await app.sees("默认");
  expect(app.path).toBe(feed);

  await app.signInAs("13800000006");
  await app.open(feed);
  await app.page.locator(".post-card").first().getByText("第一次写日记").tap();
  await app.page.locator(".post-article").getByLabel("点赞").tap();
  await app.tap("我要评论...");
  await app.type("我要评论..", "<b>真棒</b>");
  await app.page.locator(".typing").getByText("发送").tap();
  // Until it is sent, the page's bar shows it, too, and the back key closes the sheet alone.
  await app.seesNo("我要评论..");
  await app.sees("<b>真棒</b>");
  await app.back();
  const card = app.page.locator(".post-card").first();
  await card.getByLabel("点赞").getByText("1").waitFor();
  await card.getByLabel("评论").getByText("1").waitFor();

  await app.signInAs("13800000001");
  await app.open("/pages/find/sns-remind/sns-remind");
  await app.sees("评论了你的成长日记");
});

test("a diary that was interrupted is there again, for its author alone", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000007");
  await app.open(editor);
  await app.type(textField, "写到一半");
  await app.tap("发布身份");
  await app.tap("Tarvina减脂");
  await app.tap("确定");
  await app.reload();
  await expect.poll(() => app.find(textField).inputValue()).toBe("写到一半");
  await app.sees("Tarvina减脂");

  await app.signInAs("13800000006");
  await app.open(editor);
  await app.sees(textField);
  expect(await app.find(textField).inputValue()).toBe("");
});

test("a diary whose answer was lost is published once", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000004");
  await app.open(editor);
  await app.type(textField, "信号真差");
  await app.page.route("**/dynamic/save", async (route) => {
    await route.fetch();
    await app.page.unroute("**/dynamic/save");
    await route.abort();
  });
  await app.page.route("**/getUserIdentityListByUserId*", (route) => route.abort());
  await app.tap("发布成长日记");
  await app.sees("发生错误：请求出错,稍后重试");

  await app.page.unroute("**/getUserIdentityListByUserId*");
  await app.reload();
  await app.tap("发布成长日记");
  await app.sees("发布成功！");
  await app.sees("默认");
  await app.sees("信号真差");
  expect(await app.find("信号真差").count()).toBe(1);
});

test("a late answer clears the editor that was opened again, but not what was written since", async ({
  app,
}) => {
  await app.open();
  await app.signInAs("13800000004");
  let answer = () => {};
  await app.page.route("**/dynamic/save", async (route) => {
    const response = await route.fetch();
    await new Promise<void>((resolve) => (answer = resolve));
    await route.fulfill({ response });
  });

  await app.open(editor);
  await app.type(textField, "先走一步");
  const isSaved = app.page.waitForRequest("**/dynamic/save");
  await app.tap("发布成长日记");
  await isSaved;
  await app.back();
  await app.open(editor);
  await expect.poll(() => app.find(textField).inputValue()).toBe("先走一步");
  answer();
  await app.sees("发布成功！");
  expect(await app.find(textField).inputValue()).toBe("");
  await app.sees("默认");

  await app.open("/pages/find/publish-graphic/publish-graphic");
  await app.tap("添加内容");
  await app.tap("文字");
  await app.type("请输入内容", "今天");
  await app.tap("下一步");
  const isSavedToo = app.page.waitForRequest("**/dynamic/save");
  await app.tap("发布");
  await isSavedToo;
  await app.back();
  await app.type("请输入内容", "今天和明天");
  answer();
  await app.sees("发布成功！");
  await app.seesNo("发布成功！");
  expect(await app.find("请输入内容").inputValue()).toBe("今天和明天");
});

test("a refused answer keeps its text and whom it is for", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000004");
  await app.page.route("**/reply/save/two", (route) =>
    route.fulfill({ json: { code: 501, data: "请稍后再试" } }),
  );
  await app.open("/pages/find/dynamic-details/dynamic-details?id=post-21");
  await app.find("回复").first().tap();
  await app.type("回复 林小满:", "我也是");
  const send = app.page.locator(".typing").getByText("发送");
  await send.tap();
  await app.sees("发送失败:请稍后再试");
  expect(await app.find("回复 林小满:").inputValue()).toBe("我也是");

  await app.page.unroute("**/reply/save/two");
  await send.tap();
  await app.sees("我也是");
  await app.seesNo("回复 林小满:");
});

test("under a video, an answer that begins with an emoji goes to whom it was meant for", async ({
  app,
}) => {
  await app.open();
  await app.signInAs("13800000004");
  await app.open("/pages/find/video-details/video-details?id=5003");
  await app.page.locator(`${arrivedPage} .video-cell:not([inert])`).getByLabel("评论").tap();
  await app.find("回复").first().tap();
  await app.tap("表情");
  await app.page.locator(".emoji-input .panel button").first().tap();
  const sent = app.page.waitForRequest("**/reply/save/two");
  await app.find("发送").tap();
  await sent;
  await app.sees("评论成功");
});

test("a film that the line kept back stays covered, and plays at the next tap", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000004");
  const films = /\.mp4$/;
  await app.page.route(films, (route) => route.abort());
  await app.open("/pages/find/video-details/video-details?id=5003");
  const cell = app.page.locator(".video-cell:not([inert])");
  const play = cell.getByLabel("播放", { exact: true });
  await play.waitFor();
  expect(await cell.locator(".cover").isVisible()).toBe(true);

  await app.page.unroute(films);
  await play.tap();
  await cell.locator(".cover").waitFor({ state: "hidden" });
});

test("heart and star of a video reach the feed beneath, and a lost answer turns neither back", async ({
  app,
}) => {
  const feed = "/pages/find/video-details/video-details?isSingleVideo=1&id=5002";
  const mark = (name: string) => app.page.locator(`${arrivedPage} .video-cell`).getByLabel(name);
  const areGiven = async () =>
    (
      await Promise.all(["点赞", "收藏"].map((name) => mark(name).getAttribute("aria-pressed")))
    ).join();
  await app.open();
  await app.signInAs("13800000006");
  await app.open(feed);
  await mark("收藏").waitFor();
  await app.open(`${feed}&from=search`);

  const marks = /like\/insert|collect/i;
  await app.page.route(marks, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await mark("点赞").tap();
  await app.sees("点赞发生错误:请求出错,稍后重试");
  await mark("收藏").tap();
  await app.sees("收藏发生错误:请求出错,稍后重试");
  await app.page.unrouteAll({ behavior: "wait" });
  for (const name of ["点赞", "收藏"]) await mark(name).tap();
  await expect.poll(areGiven).toBe("true,true");

  await app.back();
  await expect.poll(areGiven).toBe("true,true");
  await app.reload();
  await expect.poll(areGiven).toBe("true,true");
});

test("over an open keyboard a long diary shows the line being written, and stands still at a tap", async ({
  app,
}) => {
  await app.open();
  await app.signInAs("13800000004");
  await app.open(editor);
  await app.page.setViewportSize({ width: 390, height: 500 });
  const field = app.find(textField);
  await field.fill("吃得清淡\n".repeat(25));
  await app.page.keyboard.type("睡得早");
  const covered = () =>
    field.evaluate((text) => {
      const bar = text.closest(".page")?.querySelector(".foot-bar");
      return text.getBoundingClientRect().bottom - (bar?.getBoundingClientRect().top ?? 0);
    });
  await expect.poll(covered).toBeLessThan(8); // less than half a line

  const moves = await field.evaluate(async (text) => {
    let count = 0;
    text.closest(".page-body")?.addEventListener("scroll", () => (count += 1));
    text.blur();
    await new Promise((resolve) => setTimeout(resolve, 300));
    return count;
  });
  expect(moves).toBe(0);
});
