import { expect, test } from "./harness";

test("the viewer plays a video between pictures while it is on screen", async ({ app }) => {
  await app.open("/gallery?show=kx-preview-media");
  await app.tap("第 1 张");
  await app.sees("1/5");
  const isPlaying = () =>
    app.page
      .locator("video")
      .evaluateAll((videos: HTMLVideoElement[]) => videos.map((video) => !video.paused));

  await app.page.keyboard.press("ArrowRight");
  await app.sees("2/5");
  await expect.poll(isPlaying).toContain(true);
  await app.page.keyboard.press("ArrowRight");
  await app.sees("3/5");
  await expect.poll(isPlaying).not.toContain(true);

  await app.back();
  await app.sees("3/5");
  await app.page.touchscreen.tap(195, 400);
  await app.seesNo("3/5");
  expect(app.path).toBe("/gallery?show=kx-preview-media");
});
