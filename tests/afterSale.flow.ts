import type { Route } from "playwright-core";
import { test } from "./harness";

const phone = "13800000004";

test("a parcel is followed, received, and rated with photos and a film", async ({ app }) => {
  await app.open("/pages/my/orders/orders?orderStatus=3");
  await app.signInAs(phone);
  await app.find("查看物流").first().tap();
  await app.sees("【上海市】快递员正在派件，请保持电话畅通");
  await app.back();
  await app.find("确认收货").first().tap();
  await app.tap("确定");
  await app.sees("确认收货成功");

  await app.open("/pages/my/orders/orders?orderStatus=4");
  await app.find("去评价").first().tap();
  await app.tap("提交");
  await app.sees("请评分");
  await app.page.getByRole("radio").last().tap();
  await app.type("请输入您的评价...", "<b>可可味</b> & 很香");

  const pick = async (button: string, kind: string, files: string[]) => {
    await app.tap(button);
    const chooser = app.page.waitForEvent("filechooser");
    await app.tap(kind);
    await (await chooser).setFiles(files.map((name) => `server/media/clips/${name}`));
    await app.sees("添加");
  };
  await pick("添加图片/视频", "图片", ["egg.jpg", "fish.jpg"]);
  await app.find("查看").nth(1).tap();
  await app.sees("2 / 2");
  await app.back();
  await pick("添加", "视频", ["egg.mp4"]);
  await app.tap("提交");
  await app.sees("提交成功");

  await app.open("/pages/my/orders/orders");
  await app.type("请输入课程名称", "奶昔");
  await app.tap("搜索");
  await app.sees("<b>可可味</b> & 很香");
});

test("goods are sent back, and their price comes back", async ({ app, server }) => {
  const order = { phone, orderId: "100415" };
  await app.open(`/pages/my/order-detail/order-detail?orderId=${order.orderId}`);
  await app.signInAs(phone);
  await app.tap("售后");
  await app.tap("选择售后类型");
  await app.find("已收到货，需要退还收到的货物").tap();
  await app.tap("关闭");
  await app.type("退款金额", "39.5");
  await app.tap("5.其他");
  await app.type("请输入其他原因", "太大了");
  await app.tap("提交");
  await app.sees("退款金额不能大于付款金额");
  await app.type("退款金额", "30.");
  const loseAnswer = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await app.page.route("**/refundSubmit*", loseAnswer, { times: 1 });
  await app.tap("提交");

  await app.sees("5.太大了");
  await app.tap("填写单号");
  await app.type("请填写快递公司名称，如顺丰、中通", "顺丰");
  await app.type("请输入快递单号", "SF100");
  await app.tap("提交");
  await app.sees("运输中");

  await server.post("/stand-in/take-back", order);
  await server.post("/stand-in/pay-back", order);
  await app.reload();
  await app.sees("已退款");
  await app.sees("￥30");
  await app.open(`/pages/my/order-detail/order-detail?orderId=${order.orderId}`);
  await app.sees("已退款");
});

test("a coupon is claimed and spent, another one passed on to a friend", async ({ app }) => {
  await app.open("/pages/my/coupon/coupon");
  await app.signInAs(phone);
  await app.find("分享").first().tap();
  const path = await app.phone(({ calls }) => JSON.stringify(calls.at(-1)));
  const [, id] = /coupon-details\?id=([\w-]+)/.exec(path) ?? [];
  await app.tap("发送");
  await app.tap("待领取");
  await app.find("领取").first().tap();
  await app.sees("领取成功！");

  await app.signInAs("13800000001");
  await app.open(`/pages/my/coupon-details/coupon-details?id=${id}`);
  await app.tap("马上领取");
  await app.sees("苏晚晴");
  await app.tap("已领取 马上使用");
  await app.sees("立即购买");
});
