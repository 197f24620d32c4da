import { expect, test } from "./harness";

test("a chart draws, tells what was tapped, and gives its picture", async ({ app }) => {
  await app.open("/gallery?show=charts");
  const line = app.page.locator(".line-chart").first();
  await expect.poll(() => line.locator("svg").textContent()).toContain("1-30");
  await line.click({ position: { x: 4, y: 60 } });
  await app.sees("一月，点一点：1-1 66");

  await app.tap("生成图片");
  const picture = app.page.getByAltText("图片");
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(900);
});
