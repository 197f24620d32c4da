import { join } from "node:path";
import { chromium } from "playwright-core";
import { inject, test as plainTest } from "vitest";
import { AppOnPhone } from "./app";
import { PATIENCE_MS } from "./patience";
import { FlowServer } from "./server";

export { expect } from "vitest";

const phone = {
  viewport: { width: 390, height: 844 },
  isMobile: true,
  hasTouch: true,
  locale: "zh-CN",
  reducedMotion: "reduce",
} as const;

/**
 * Every test holds a phone of its own, every file has a server of its own. A test fails when the
 * app throws what nobody catches, and leaves a picture of the screen in `tests/failures/`.
 */
export const test = plainTest
  .extend("browser", { scope: "file" }, async ({}, { onCleanup }) => {
    const browser = await chromium.connect(inject("browser"));
    onCleanup(() => browser.close());
    return browser;
  })
  .extend("builtApp", { scope: "file" }, () => inject("app"))
  .extend("server", { scope: "file" }, async ({ builtApp }, { onCleanup }) => {
    const server = new FlowServer(builtApp);
    await server.start();
    onCleanup(() => server.stop());
    return server;
  })
  .extend("app", async ({ browser, server, task }, { onCleanup }) => {
    // A second try finds none of what the first one did.
    if (task.result?.retryCount) {
      await server.stop();
      await server.start();
    }
    const context = await browser.newContext(phone);
    context.setDefaultTimeout(PATIENCE_MS);
    const page = await context.newPage();
    const uncaught: Error[] = [];
    page.on("pageerror", (error) => uncaught.push(error));

    onCleanup(async () => {
      if (task.result?.state === "fail") {
        const name = `${task.name.replace(/\W+/g, "-")}.png`;
        await page.screenshot({ path: join("tests", "failures", name) });
      }
      await context.close();
      if (uncaught[0]) throw uncaught[0];
    });
    return new AppOnPhone(page, server.origin);
  });
