import { expect, test } from "./harness";
import type { AppOnPhone } from "./harness/app";

/** A button whose word stands elsewhere too. */
const press = ({ page }: AppOnPhone, name: string) => page.getByRole("button", { name }).tap();

test("a shaker is found, exchanged for beans, and counted everywhere", async ({ app }) => {
  await app.open();
  await app.signInAs("13800000004");
  await app.open("/pages/home/bean-market/bean-market");
  await app.sees("3038");
  await app.tap("搜索商品");
  await app.page.locator(".page.is-top").getByPlaceholder("搜索商品").fill("摇摇杯");
  await press(app, "搜索");
  await app.tap("运动摇摇杯");
  await app.sees("已兑37");
  await app.tap("去兑换");
  await app.tap("珊瑚粉");
  await app.sees("320");
  await app.tap("确定");
  await app.tap("提交订单");
  await press(app, "确认兑换");
  await app.tap("查看订单");
  await app.sees("珊瑚粉");
  await app.open("/pages/home/bean-market/bean-market");
  await app.sees("2718");
  await app.sees("38人已兑换");
});

test("an exchange whose answer was lost isn't made twice", async ({ app }) => {
  await app.open("/pages/home/bean-product-detail/bean-product-detail?id=4001");
  await app.signInAs("13800000006");
  await app.tap("去兑换");
  await app.tap("确定");
  await app.page.route("**/payByMoney*", async (route) => {
    await route.fetch();
    await route.abort();
  });
  await app.tap("提交订单");
  await press(app, "确认兑换");
  await app.sees("恭喜您！订单支付成功");
  await app.open("/pages/my/orders/orders");
  await app.sees("提醒发货");
  expect(await app.find("运动摇摇杯").count()).toBe(1);
});

test("an exchange is told of to whoever has left before its answer", async ({ app }) => {
  await app.open("/pages/home/bean-product-detail/bean-product-detail?id=4003");
  await app.signInAs("13800000004");
  await app.tap("去兑换");
  await app.page.route("**/payByMoney*", async (route) => {
    const response = await route.fetch();
    await app.back();
    await route.fulfill({ response });
  });
  await app.tap("提交订单");
  await press(app, "确认兑换");
  await app.sees("订单已提交，可在我的订单中查看");
  await app.sees("去兑换");
});

test("a gift for beans and yuan is paid for", async ({ app }) => {
  await app.open("/pages/home/bean-product-detail/bean-product-detail?id=4002");
  await app.signInAs("13800000005");
  await app.tap("去兑换");
  await app.sees("￥9.9+300营养豆");
  await app.tap("提交订单");
  await press(app, "确认兑换");
  await app.tap("立即支付");
  await app.tap("支付");
  await app.sees("恭喜您！订单支付成功");
});

test("a membership that her sister has bought leads a user to her coach", async ({
  app,
  server,
}) => {
  const { id } = await server.post("/stand-in/buy-membership", { phone: "13800000001" });
  await app.open(`/pages/home/activate-vip/activate-vip?scene=id%3D${id}`);
  await app.sees("您还没有登录");
  await app.signInAs("13800000001");
  await app.tap("获取验证码");
  await app.type("请输入验证码", await server.smsCode("13800000001"));
  await app.tap("激活");
  await app.sees("选择营养教练");
});

test("whoever moves to another institution stays signed in there", async ({ app }) => {
  await app.open("/pages/my/change-inst/change-inst");
  await app.signInAs("13800000006");
  await app.tap("机构：轻食实验室·徐汇店");
  await app.tap("确定");
  await app.sees("提交成功！");
  await app.reload();
  await app.open("/pages/my/personal-data/personal-data");
  await app.sees("轻食实验室·徐汇店");
  await expect.poll(() => app.path).toContain("personal-data");
});
