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
  await app.type("请填写收货人姓名", "林小满");
  await app.type("请填写收货人手机号码", "13800000001");
  await app.type("输入详细地址", "A#座 & 100% https://a.example/?b=1&c=2");
  await app.tap("保存并使用");
  await app.sees("地址：A#座 & 100% https://a.example/?b=1&c=2");
  await app.tap("优惠");
  await app.tap("新人立减券");
  await app.sees("可使用");
  await app.back();
  await app.sees("省200元");
  await app.tap("提交订单");
  await app.tap("确定");
  await app.tap("立即支付");
  await app.tap("支付");

  await app.sees("选择营养教练");
  await app.back();
  await app.sees("请选择你的专属营养教练！");
  await app.tap("陈思远");
  await app.tap("确定");
  await app.sees("林小满你好，我是你的营养教练陈思远。有问题随时问我！");
  expect(app.path).toContain("/pages/chat/index/index");
});
