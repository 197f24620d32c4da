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
