import { readdir, readFile } from "node:fs/promises";
import { join } from "node:path";
import { inject } from "vitest";
import { expect, test } from "./harness";

const picture = "/up/duvize/Image/head-woman-1.png";

test("a picked photo outlives a reload, but not the sign-in of another user", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000004");
  const [path = ""] = await app.page.evaluate(async (picture) => {
    window.standIn?.set({ answers: { files: [picture] } });
    const choice = { count: 1, sizeType: ["original" as const], sourceType: ["album" as const] };
    return (await window.standIn?.phone.media.pickImages(choice)) ?? [];
  }, picture);

  const look = () =>
    app.page.evaluate(
      (path) => window.standIn?.phone.media.imageInfo(path).then(({ width }) => width),
      path,
    );
  const width = await look();
  expect(width).toBeGreaterThan(0);
  await app.reload();
  expect(await look()).toBe(width);

  await app.signInAs("13800000005");
  const isThere = () => app.page.evaluate((path) => window.standIn?.phone.files.exists(path), path);
  await expect.poll(isThere).toBe(false);
});

test("local files come in the pieces that players ask for, and never run as the app", async ({
  app,
}) => {
  await app.open();
  const { path, pieces } = await app.page.evaluate(async () => {
    const page = URL.createObjectURL(new Blob(["<p>0123456789"], { type: "text/html" }));
    const path = (await window.standIn?.phone.http.download(page))?.tempFilePath ?? "";
    const pieces = [];
    for (const range of ["bytes=3-5", "bytes=10-", "bytes=-2", "bytes=99-"]) {
      const reply = await fetch(path, { headers: { range } });
      pieces.push([reply.status, reply.headers.get("content-range"), await reply.text()]);
    }
    return { path, pieces };
  });
  expect(pieces).toEqual([
    [206, "bytes 3-5/13", "012"],
    [206, "bytes 10-12/13", "789"],
    [206, "bytes 11-12/13", "89"],
    [416, "bytes */13", ""],
  ]);

  const download = app.page.waitForEvent("download");
  await app.page.evaluate((path) => location.assign(path), path);
  await download;
});

test("the camera films with sound, and goes off whenever its page is out of sight", async ({
  app,
}) => {
  await app.open("/gallery?show=live-camera");
  await app.sees("ready");
  const picture = () =>
    app.page.evaluateHandle(() => {
      const { srcObject } = document.querySelector<HTMLVideoElement>(".live-camera video") ?? {};
      return (srcObject as MediaStream).getVideoTracks()[0];
    });
  const isLive = (track: Awaited<ReturnType<typeof picture>>) =>
    track.evaluate((track) => track?.readyState === "live");

  const before = await picture();
  await app.tap("录像");
  await app.sees("停止录像");
  await new Promise((resolve) => setTimeout(resolve, 1000));
  await app.phone((phone) => phone.hide());
  expect(await isLive(before)).toBe(false);

  await app.phone((phone) => phone.show());
  await app.tap("停止录像"); // what was filmed until then is kept
  const film = app.page.locator("video[controls]");
  await expect
    .poll(() => film.evaluate((video: HTMLVideoElement) => video.duration))
    .toBeGreaterThan(0.5);

  await expect.poll(() => app.page.locator(".live-camera video").count()).toBe(1);
  const after = await picture();
  expect(await isLive(after)).toBe(true);
  await app.leavePage();
  await expect.poll(() => isLive(after)).toBe(false);
});

test("a voice becomes an mp3 that plays, and a refused microphone is told", async ({ app }) => {
  await app.open();
  const record = () =>
    app.phone(async ({ phone }) => {
      const recording = await phone.recorder.start();
      await new Promise((resolve) => setTimeout(resolve, 1000));
      const player = phone.audio.open(await recording.stop());
      const hasEnded = new Promise((resolve) => player.on("end", () => resolve(true)));
      player.play();
      return [player.src.slice(-4), await hasEnded, Math.round(player.duration)];
    });
  expect(await record()).toEqual([".mp3", true, 1]);
  await app.phone((phone) => phone.set({ permissions: { "android.permission.RECORD_AUDIO": -1 } }));
  await expect(record()).rejects.toThrow("没有麦克风权限");
});

test("only a payment that somebody confirms is reported as paid", async ({ app, server }) => {
  await app.open();
  await app.signInAs("13800000004");
  const pay = (button: string) =>
    Promise.all([
      app.page.evaluate(async () => {
        const { phone } = window.standIn ?? {};
        const order = await phone?.http.request({
          url: "/pay/wxPay/createOrder",
          method: "POST",
          header: {
            "content-type": "application/json",
            token: JSON.parse(localStorage.getItem("token") ?? ""),
          },
          data: { orderId: "1002", payMode: "WX_APP", stages: null },
        });
        const { data } = order?.data as { data: unknown };
        return phone?.payment.pay("wxpay", data).then(
          () => "paid",
          (failure: Error) => failure.message,
        );
      }),
      app.page.getByRole("button", { name: button, exact: true }).tap(),
    ]);

  expect((await pay("取消"))[0]).toBe("用户取消");
  expect((await pay("支付"))[0]).toBe("paid");
  expect(await server.journal("payment")).toMatchObject([{ orderId: "1002", result: "paid" }]);
});

test("the app that users get holds nothing of the stand-in phone", async () => {
  const folder = join(inject("productionApp"), "assets");
  const scripts = (await readdir(folder)).filter((name) => name.endsWith(".js"));
  const texts = await Promise.all(scripts.map((name) => readFile(join(folder, name), "utf8")));
  expect(texts.length).toBeGreaterThan(0);
  expect(texts.filter((text) => text.includes("/stand-in/"))).toEqual([]);
});
