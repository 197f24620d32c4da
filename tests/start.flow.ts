import { tabBar } from "../src/settings/tabBar";
import { expect, test } from "./harness";
import { AppOnPhone } from "./harness/app";

const home = "/pages/example/index";
const countries = "/pages/login/select-country/select-country";

test("the app opens on its home tab, and the back key leads there", async ({ app }) => {
  await app.open();
  await app.sees("分享APP");
  expect(app.path).toBe(home);

  await app.open(countries);
  await app.sees("选择国家和地区");
  await app.back();
  await app.sees("分享APP");
  expect(app.path).toBe(home);
});

test("whichever tab page opens first, the other tabs are at hand or behind its arrow", async ({
  app,
  server,
}) => {
  await app.open();
  await app.signInAs("13800000004");
  for (const { pagePath } of tabBar.list) {
    const first = new AppOnPhone(await app.page.context().newPage(), server.origin);
    await first.open(`/${pagePath}`);
    const bar = first.page.locator(".page.is-top nav").filter({ hasText: "发现" });
    const arrow = first.page.locator(".page.is-top").getByLabel("返回");
    await bar.or(arrow).first().waitFor();
    if (await arrow.isVisible()) await arrow.tap();
    await bar.waitFor();
    await first.page.close();
  }
});

test("what comes late moves nothing that the finger is after", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000004");
  const cases = [
    ["/pages/example/my", /myReduceFatMessage|getMyDietitian/, "常用工具", "李沐然"],
    ["/pages/home/weight-curve/weight-curve", /selectCompleteJump/, "体重曲线图", "苏晚晴"],
    ["/pages/my/message-center/message-center", /selectSlide/, "系统通知", ""],
  ] as const;
  for (const [address, late, below, told] of cases) {
    let arrive = () => {};
    const untilLate = new Promise<void>((resolve) => (arrive = resolve));
    await app.page.route(late, async (route) => {
      await untilLate;
      await route.continue();
    });
    await app.open(address);
    await app.reload();
    const place = async () => (await app.find(below).boundingBox())?.y ?? NaN;
    await app.sees(below);
    const before = await place();
    arrive();
    if (told) await app.sees(told);
    else await app.page.locator(".banner-slides img").first().waitFor();
    expect(await place(), address).toBeCloseTo(before, -1);
    await app.page.unroute(late);
  }
});

test("an address opens its page, whatever its query carries", async ({ app }) => {
  const address = `${countries}?name=小满&record=%7B%22a%22%3A%22%23%26%25%22%7D`;
  await app.open(address);
  await app.sees("选择国家和地区");
  expect(await app.page.evaluate(() => history.state.stack.at(-1).query)).toBe(
    address.split("?")[1],
  );
});

test("in a wide window the app is one phone-sized column", async ({ app }) => {
  await app.page.setViewportSize({ width: 1280, height: 900 });
  await app.open(countries);
  await app.sees("选择国家和地区");
  expect(await app.page.locator(".page.is-top").boundingBox()).toEqual({
    x: 445,
    y: 28,
    width: 390,
    height: 844,
  });
});

test("while the server is away the app stays, and it goes on once the server is back", async ({
  app,
  server,
}) => {
  await app.open();
  await app.signInAs("13800000004");
  await app.sees("苏晚晴");
  await server.stop();
  await app.open(countries);
  await app.sees("页面加载失败，请检查网络后重试");
  await server.start();
  await app.sees("选择国家和地区");
  await app.back();
  await app.sees("您还没有登录"); // the new server knows nobody yet
});

test("a page opens though a new version has put its code elsewhere", async ({ app }) => {
  await app.open();
  let isOutdated = true;
  app.page.on("request", (request) => (isOutdated &&= !request.isNavigationRequest()));
  await app.page.route(/select-country.*js$/, (route) =>
    isOutdated ? route.fulfill({ status: 404 }) : route.continue(),
  );
  await app.open(countries);
  await Promise.all([app.page.waitForEvent("load"), app.tap("重新加载")]);
  await app.sees("选择国家和地区");
  expect(app.path).toBe(countries);
});

test("looks that a bad line has lost are asked for again", async ({ app }) => {
  await app.page.route(/index-.*\.css$/, (route) => route.abort(), { times: 1 });
  await app.open();
  const layout = () => app.page.evaluate(() => getComputedStyle(document.body).display);
  await expect.poll(layout).toBe("grid");
});
