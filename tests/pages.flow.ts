import { inject } from "vitest";
import { expect, test as appTest } from "./harness";
import type { AppOnPhone } from "./harness/app";

const test = appTest.extend("builtApp", { scope: "file" }, () => inject("trialApp"));

const navigate = ({ page }: AppOnPhone, url: string) =>
  page.evaluate((to) => void window.pages.navigate(to), url);

const scrollPlace = ({ page }: AppOnPhone) =>
  page.locator(".page.is-top .page-body").evaluate((body) => body.scrollTop);

test("a page stands twice in the stack, and keeps its text and scroll place", async ({ app }) => {
  await app.open("/note?id=1");
  await app.type("text", "draft");
  await app.page.mouse.move(200, 400);
  await app.page.mouse.wheel(0, 700);
  await expect.poll(() => scrollPlace(app)).toBe(700);

  await navigate(app, "/note?id=2");
  await app.sees("note 2");
  await app.seesNo("note 1");
  expect(await scrollPlace(app)).toBe(0);
  expect(await app.find("text").inputValue()).toBe("");

  await app.back();
  await app.sees("load show ready hide show");
  expect(app.path).toBe("/note?id=1");
  expect(await scrollPlace(app)).toBe(700);
  expect(await app.find("text").inputValue()).toBe("draft");
});

test("back keys in a row add no history entries, which browsers would pass over", async ({
  app,
}) => {
  await app.open("/note?id=1");
  await navigate(app, "/note?id=2");
  await app.page.evaluate(() => {
    history.pushState = () => {
      throw new Error("No touch has led to this entry");
    };
  });
  await app.back();
  await app.sees("note 1");
  await app.back();
  await app.sees("home");
});

test("a press of the back key closes one page, also after a visit elsewhere and after links in a frame", async ({
  app,
  server,
}) => {
  await app.open("/note?id=1");
  for (const id of [2, 3, 4]) await navigate(app, `/note?id=${id}`);
  await app.page.goto(`${server.origin}/stand-in/journal?kind=sms`);
  await app.back();
  await app.sees("note 4");
  await app.back();
  await app.sees("note 3");

  await app.page.evaluate(async () => {
    const frame = document.createElement("iframe");
    frame.srcdoc = "<a href='#next'>next</a>";
    document.querySelector(".page.is-top .trial")?.prepend(frame);
    await new Promise((resolve) => (frame.onload = resolve));
  });
  const entries = () => app.page.evaluate(() => history.length);
  const before = await entries();
  await app.page.frameLocator("iframe").getByText("next").tap();
  await expect.poll(entries).toBeGreaterThan(before);
  await app.tap("返回");
  await app.sees("note 2");
  await app.back();
  await app.sees("note 1");
});

test("the back key leaves from a tab page, however many entries a frame has added", async ({
  app,
}) => {
  await app.open("/note?id=1");
  await app.page.evaluate(async () => {
    const frame = document.createElement("iframe");
    frame.srcdoc = "site";
    document.querySelector(".page.is-top .trial")?.prepend(frame);
    await new Promise((resolve) => (frame.onload = resolve));
    for (let count = 0; count < 30; count++) frame.contentWindow?.history.pushState(null, "");
  });
  await app.tap("返回");
  await app.sees("home");
  await app.back();
  await app.page.waitForURL("about:blank");
});

test("where nothing came before the app, the second press leaves, but not after a touch", async ({
  app,
}) => {
  await app.open();
  const opening = app.page.context().waitForEvent("page");
  await app.page.evaluate(() => void window.open(location.href, "_blank", "noopener"));
  const page = await opening;
  await page.getByText("home").waitFor();
  const place = () => page.evaluate(() => navigation.currentEntry?.index);
  await expect.poll(place).toBe(3);
  await page.goBack();
  await expect.poll(place).toBe(0);
  await page.getByText("home").tap();
  await expect.poll(place).toBe(3);
});

test("a double tap on the arrow goes back one page", async ({ app }) => {
  await app.open("/note?id=1");
  await navigate(app, "/note?id=2");
  await navigate(app, "/note?id=3");
  await app.sees("note 3");
  await app.find("返回").dblclick();
  await app.sees("note 2");
  await app.page.waitForTimeout(300);
  expect(app.path).toBe("/note?id=2");
});

test("a reload restores the stack", async ({ app }) => {
  await app.open("/note?id=1");
  await navigate(app, "/note?id=2");
  await navigate(app, "/album");
  await app.reload();
  await app.sees("album");
  await app.back();
  await app.sees("note 2");
  await app.back();
  await app.sees("note 1");
  await app.back();
  await app.sees("home");
});

test("a tab switch keeps the tabs, and a relaunch makes them anew", async ({ app }) => {
  await app.open();
  await app.type("text", "kept");
  await navigate(app, "/note");
  await app.page.evaluate(() => window.pages.switchTab("/plan?id=3"));
  await app.sees("plan 3");
  await app.page.evaluate(() => window.pages.switchTab("/home?id=4"));
  await app.sees("home 4");
  expect(await app.find("text").inputValue()).toBe("kept");

  await app.page.evaluate(() => window.pages.relaunch("/home"));
  await app.sees("load show ready");
  expect(await app.find("text").inputValue()).toBe("");
});

test("a page that refuses to go stays, with all that is on it", async ({ app }) => {
  await app.open("/form");
  await app.type("text", "half a form");
  await app.back();
  await app.tap("返回");
  expect(app.path).toBe("/form");
  await app.type("text", "");
  await app.back();
  await app.sees("home");
});

test("a sub-window covers its page until it is hidden", async ({ app }) => {
  await app.open("/album");
  await app.seesNo("viewer");
  await app.page.evaluate(() => window.pages.showSubWindow("viewer", "fade-in"));
  await app.sees("viewer");
  await app.page.evaluate(() => window.pages.hideSubWindow("viewer"));
  await app.seesNo("viewer");
});

test("a toast takes the place of the loading mask, and outlives it", async ({ app }) => {
  await app.open();
  await app.page.evaluate(() => window.overlays.showLoading({ title: "loading" }));
  await app.sees("loading");
  await app.page.evaluate(async () => {
    await window.overlays.showToast({ title: "saved" });
    window.overlays.hideLoading();
  });
  await app.sees("saved");
  await app.seesNo("loading");
  await app.seesNo("saved");
});

test("the top page hears that the app goes and comes back", async ({ app }) => {
  await app.open("/note");
  await app.phone((phone) => phone.hide());
  await app.sees("load show ready hide");
  await app.phone((phone) => phone.show());
  await app.sees("load show ready hide show");
});

test("a page that can't be drawn offers another try and the way back; other faults leave it alone", async ({
  app,
}) => {
  const answer = (reply: unknown) =>
    app.page.evaluate((given) => void Object.assign(window, { reply: given }), reply);
  await app.open("/note");
  await answer(null);
  await navigate(app, "/order");
  await app.sees("页面显示失败，请稍后重试");
  await answer({ name: "soup" });
  await app.tap("重新加载");
  await app.sees("order soup");
  await app.tap("cancel");
  await app.sees("order soup");

  await answer(null);
  await navigate(app, "/note?id=2");
  await app.back();
  await app.tap("返回上一页");
  await app.sees("note");
});
