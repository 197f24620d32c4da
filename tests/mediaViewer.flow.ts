import { expect, test } from "./harness";

test("the viewer plays a video between pictures while it is on screen", async ({ app }) => {
  await app.open("/gallery?show=kx-preview-media");
  await app.tap("第 1 张");
  await app.sees("1/5");
  const slides = app.page.locator(".slides:visible");
  /** A slide that still moves misses the next key. */
  const turnTo = async (place: number) => {
    await app.page.keyboard.press("ArrowRight");
    const reached = () => slides.evaluate((area) => area.scrollLeft / area.clientWidth);
    await expect.poll(reached).toBe(place);
  };
  const isPlaying = () =>
    slides
      .locator("video")
      .first()
      .evaluate((video: HTMLVideoElement) => !video.paused);

  await turnTo(1);
  await app.sees("2/5");
  await expect.poll(isPlaying).toBe(true);
  await app.phone((phone) => phone.hide());
  await expect.poll(isPlaying).toBe(false);
  await app.phone((phone) => phone.show());
  await turnTo(2);
  await app.sees("3/5");
  expect(await isPlaying()).toBe(false);

  await app.back();
  await app.sees("3/5");
  await app.page.touchscreen.tap(195, 400);
  await app.seesNo("3/5");
  expect(app.path).toBe("/gallery?show=kx-preview-media");
});
