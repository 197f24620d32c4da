import { expect, test } from "./harness";

test("a membership is bought with a new address and a coupon, and a coach is chosen", async ({
  app,
}) => {
  await app.open("/pages/home/product-details/product-details?id=2001");
  await app.tap("立即购买");
  await app.tap("90天标准版");
  await app.sees("￥3725");
  await app.tap("确定");
  await app.sees("您还没有登录");
  await app.signInAs("13800000001");

  await app.tap("立即购买");
  await app.tap("90天标准版");
  await app.sees("￥3725");
  await app.tap("确定");
  await app.tap("请添加收货地址");
  await app.sees("请填写收货人姓名");
  await app.reload();
  await app.type("请填写收货人姓名", "林小满");
  await app.type("请填写收货人手机号码", "13800000001");
  await app.type("输入详细地址", "A#座 & 100% https://a.example/?b=1&c=2");
  await app.tap("保存并使用");
  await app.sees("地址：A#座 & 100% https://a.example/?b=1&c=2");
  await app.tap("优惠");
  await app.tap("新人立减券");
  await app.sees("可使用");
  await app.tap("确定");
  await app.tap("提交订单");
  await app.tap("确定");
  await app.sees("2780元");
  await app.tap("立即支付");
  await app.tap("支付");

  await app.sees("陈思远");
  await app.back();
  await app.sees("请选择你的专属营养教练！");
  await app.tap("陈思远");
  await app.tap("确定");
  await app.sees("林小满你好，我是你的营养教练陈思远。有问题随时问我！");
  await expect.poll(() => app.path).toContain("/pages/chat/index/index");
});

test("a coupon that was claimed beside the product counts at once", async ({ app }) => {
  await app.open("/pages/home/product-details/product-details?id=2001");
  await app.signInAs("13800000007");
  await app.tap("套餐分类");
  await app.tap("90天标准版");
  await app.tap("关闭");
  await app.find("立即领取").first().tap();
  await app.sees("券后 ￥2780");
  await app.tap("立即购买");
  await app.sees("券后价￥2780");
  await app.tap("确定");
  await app.sees("省200元");
});

test("of a product's films only one plays", async ({ app }) => {
  await app.open("/pages/home/product-details/product-details?id=2001");
  const about = app.page.locator(".page-card video").first();
  const isPaused = () => about.evaluate((film: HTMLVideoElement) => film.paused);
  await about.evaluate((film: HTMLVideoElement) => film.play());
  await app.page.locator(".gallery .cover").first().dispatchEvent("click");
  expect(await isPaused()).toBe(false);
  await app.page.locator(".full video").evaluate((film: HTMLVideoElement) => film.play());
  await expect.poll(isPaused).toBe(true);
});

test("a graduate renews with the coupon that suits best", async ({ app }) => {
  await app.open("/pages/my/member/member");
  await app.signInAs("13800000005");
  await app.tap("立即续费");
  await app.tap("选择商品类型");
  await app.tap("营养减脂服务续费");
  await app.tap("确定");
  await app.tap("规格");
  await app.tap("90天");
  await app.tap("确定");
  await app.sees("已使用推荐优惠");
  await app.sees("2180元");
  await app.tap("确定支付");
  await app.tap("立即支付");
  await app.tap("支付");
  await expect.poll(() => app.path).toContain("/pages/chat/index/index");
});

test("a buyer reminds the shop, the parcel goes out, and its receipt is confirmed", async ({
  app,
  server,
}) => {
  const order = { phone: "13800000004", orderId: "100412" };
  await app.open("/pages/my/orders/orders?orderStatus=2");
  await app.signInAs(order.phone);
  await app.find("提醒发货").first().tap();
  await app.sees("提醒发货成功");
  await app.find("提醒发货").first().tap();
  await app.sees("一天只能提醒一次哦...");

  await server.post("/stand-in/ship", order);
  await app.tap("待收货");
  await app.find("确认收货").first().tap();
  await app.tap("确定");
  await app.sees("确认收货成功");
  await app.tap("待评价");
  await app.find("控油喷壶").first().tap();
  await app.sees("请完成评价");
});
