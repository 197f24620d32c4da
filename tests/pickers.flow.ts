import type { Locator } from "playwright-core";
import { expect, test } from "./harness";
import type { AppOnPhone } from "./harness/app";

type Place = { x: number; y: number };

/** Moves a finger from the middle of a control, and holds it still before it lets go. */
async function drag({ page }: AppOnPhone, control: Locator, { x, y }: Place) {
  // A sheet may still slide in.
  await control.scrollIntoViewIfNeeded();
  const box = await control.boundingBox();
  if (!box) throw new Error("There is nothing to drag");
  const start = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  const finger = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: Place[]) =>
    finger.send("Input.dispatchTouchEvent", { type, touchPoints });
  await touch("touchStart", start);
  for (const part of [0.25, 0.5, 0.75, 1]) {
    await touch("touchMove", { x: start.x + x * part, y: start.y + y * part });
  }
  await page.waitForTimeout(100);
  await touch("touchEnd");
}

test("a ruler follows the finger along it, and leaves the page to scroll across it", async ({
  app,
}) => {
  await app.open("/gallery?show=x-num-scroll");
  const ruler = app.page.getByRole("slider").nth(1);
  const cell = (390 / 750) * 15;
  await drag(app, ruler, { x: -10 * cell, y: 0 });
  await app.sees("body 60");
  await drag(app, ruler, { x: 5 * cell, y: 0 });
  await app.sees("body 55");

  await app.page.setViewportSize({ width: 390, height: 500 });
  await drag(app, ruler, { x: 40, y: -100 });
  const scrolled = () =>
    app.page
      .locator(".page-body")
      .last()
      .evaluate((body) => body.scrollTop);
  await expect.poll(scrolled).toBeGreaterThan(50);
  await app.sees("body 55");
});

test("a region is picked on its wheels", async ({ app }) => {
  await app.open("/pages/home/address-edit/address-edit");
  await app.signInAs("13800000004");
  await app.tap("所在地区：");
  await drag(app, app.page.getByLabel("省份"), { x: 0, y: -90 });
  await app.tap("确定");
  await app.page.getByRole("button", { name: /^所在地区： ?(?!北京市).+市.+区$/ }).waitFor();
});
