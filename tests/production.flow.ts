import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { inject } from "vitest";
import { LIMIT_KB } from "../tools/startupBudget";
import { expect, test as appTest } from "./harness";

const test = appTest.extend("builtApp", { scope: "file" }, () => inject("productionApp"));

test("nothing of the phone is imitated for real users", async ({ app, builtApp }) => {
  await app.open();
  await app.sees("分享APP");
  expect(await app.page.evaluate(() => "standIn" in window)).toBe(false);

  const assets = join(builtApp, "assets");
  const imitating = readdirSync(assets).filter((file) =>
    readFileSync(join(assets, file), "utf8").includes("/stand-in/"),
  );
  expect(imitating).toEqual([]);

  await app.open("/pages/home/weight-clock/weight-clock?isClock=1");
  await app.sees("此设备不支持蓝牙，请手动录入体重");
  await app.sees("请输入你的体重");

  await app.open("/pages/plan/drink-remind/drink-remind");
  await app.sees("此设备不支持推送，到时间不会提醒");
});

test("the home screen takes the app, whose shortcuts each open their page once", async ({
  app,
  server,
}) => {
  await app.open();
  const browser = await app.page.context().newCDPSession(app.page);
  const { errors, data = "" } = await browser.send("Page.getAppManifest");
  expect(errors).toEqual([]);
  const { installabilityErrors } = await browser.send("Page.getInstallabilityErrors");
  expect(installabilityErrors.map(({ errorId }) => errorId)).toEqual(["in-incognito"]);

  const { shortcuts }: { shortcuts: { url: string }[] } = JSON.parse(data);
  const tap = ({ url }: { url: string }) => app.page.goto(new URL(url, server.origin).href);
  for (const shortcut of shortcuts) await tap(shortcut);
  await app.sees("您还没有登录");
  expect(app.path).toBe("/pages/example/index");

  await app.page.evaluate(() => localStorage.setItem("token", '"T1"'));
  await app.reload();
  await expect.poll(() => app.path).toBe("/pages/plan/drink-plan/drink-plan");
  // After the back key the app still moves through its history, which would cancel the reload.
  await app.leavePage();
  await expect.poll(() => app.path).toBe("/pages/example/index");
  await app.reload();
  await app.sees("分享APP");
  expect(app.path).toBe("/pages/example/index");

  for (const shortcut of shortcuts) {
    await tap(shortcut);
    const page = new URLSearchParams(shortcut.url.slice(2)).get("path");
    await expect.poll(() => app.path).toBe(page);
  }
});

test("all scripts and styles that the home tab loads stay within the budget", async ({ app }) => {
  const sizes: Promise<number>[] = [];
  app.page.on("response", (response) => {
    if (["script", "stylesheet"].includes(response.request().resourceType())) {
      sizes.push(response.body().then((body) => gzipSync(body).length));
    }
  });
  await app.open();
  await app.sees("分享APP");
  await app.page.waitForLoadState("networkidle");
  const bytes = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  expect(bytes / 1024).toBeLessThanOrEqual(LIMIT_KB);
});
