import { readdir, readFile } from "node:fs/promises";
import { join } from "node:path";
import { inject } from "vitest";
import { expect, test } from "./harness";

const picture = "/up/duvize/Image/head-woman-1.png";

test("a picked photo shows at once, and still does after a reload", async ({ app }) => {
  await app.open();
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
