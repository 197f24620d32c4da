import { expect, test } from "./harness";

test("an order is paid once, after a cancelled and a failed try", async ({ app, server }) => {
  await app.open("/gallery?show=popup-payment");
  await app.signInAs("13800000004");
  await app.tap("99 元");
  await app.tap("支付宝支付");

  for (const answer of ["取消", "支付失败"]) {
    await app.tap("立即支付");
    await app.tap(answer);
    await app.sees("支付失败");
    await app.seesNo("支付失败");
  }
  await app.find("立即支付").dblclick();
  await app.tap("支付");
  await app.sees("paySuccess alipay");

  await app.tap("立即支付");
  await app.sees("订单已支付");
  expect(await server.journal("payment")).toMatchObject([{ result: "failed" }, { result: "paid" }]);
});

test("whoever comes back to a closed app finds his order paid", async ({ app }) => {
  await app.open("/pages/home/confirm-order/confirm-order?productId=2002");
  await app.signInAs("13800000001");
  await app.tap("提交订单");
  await app.tap("立即支付");
  const isTaken = new Promise<void>((resolve) => {
    void app.page.route("**/stand-in/payment", async (route) => {
      await route.fetch();
      resolve();
    });
  });
  await app.tap("支付");
  await isTaken;
  await app.reload();
  await app.sees("选择营养教练");
});

test("an order whose payment got lost on the way back is not paid for again", async ({
  app,
  server,
}) => {
  const { length: before } = await server.journal("payment");
  await app.open("/pages/home/confirm-order/confirm-order?productId=2002");
  await app.signInAs("13800000002");
  await app.page.route("**/stand-in/payment", async (route) => {
    await route.fetch();
    await route.abort();
  });
  await app.page.route("**/selectOrderDetails*", (route) => route.abort());
  await app.tap("提交订单");
  await app.tap("立即支付");
  await app.tap("支付");
  await app.sees("支付失败");

  await app.tap("关闭");
  await app.tap("提交订单");
  await app.tap("立即支付");
  await app.sees("暂时查不到上一笔订单是否已支付，这一笔还要支付吗？");
  await app.tap("不用了");
  await app.page.unroute("**/selectOrderDetails*");
  await app.sees("恭喜您！订单支付成功");
  expect(await server.journal("payment")).toHaveLength(before + 1);
});
