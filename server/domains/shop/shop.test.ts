// @vitest-environment node
import dayjs from "dayjs";
import { afterAll, afterEach, beforeEach, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { ApiEndpoint } from "@/api/endpoint";
import type { AddressForm } from "@/types/address";
import type { OrderQuery } from "@/types/order";
import { wareOf } from "./catalogue";
import { ask, pay, server, signUp, standIn, tokenOf } from "../../testClient";

// Tests buy, spend coupons and change stock, so each begins with fresh records; fixed ids such as
// 1004-home depend on it.
beforeEach(() => standIn("reset", {}));
// Runs after a failed test too, so a faked date can't leak into the next one.
afterEach(() => void vi.useRealTimers());
afterAll(() => server.close());

/**
 * The details contain #, & and %, which would be damaged on the way if they were encoded wrongly.
 */
const home: AddressForm = {
  id: null,
  userName: "林小满",
  mobile: "13800000001",
  province: "上海市",
  city: "上海市",
  country: "徐汇区",
  details: "A#座 & 100%",
  countryCode: "+86",
  isDefault: true,
  tagList: [],
};
/**
 * The preview names the spec specsId, while submitting an order takes specId; hence the two
 * spellings in these tests.
 */
const service = { productId: "2001", specsId: "2001-0" };
const form = { formContent: "", isAnonymous: false, orderNote: "", productNum: 1 };

/**
 * Object() turns a missing answer into an empty object, so a test fails at its expectation and not
 * while reading a field.
 */
const dataOf = async (reply: ReturnType<typeof ask>) => Object((await reply).data);

/**
 * Gives the id of the new order or, when it is refused, the text of the refusal, so a test can
 * expect either from the same call.
 */
async function submit(token: string, more: object) {
  const order = await ask($baseUrl.payByMoney, { ...form, ...more } as never, token);
  return String(Object(order.data).id ?? order.data);
}
const statusOf = async (token: string, orderId: string) =>
  (await dataOf(ask($baseUrl.getOrderDetails, { orderId }, token))).orderStatus;

test("a membership is bought with an address and a coupon, and leads to a dietitian", async () => {
  const token = await tokenOf(1);
  const wish = { productId: "2001", specId: "2001-0", couponId: "3001" };
  // The coupon has to be claimed before use. Both coupon and address are wrong here, and the
  // coupon is the one complained about.
  expect(await submit(token, wish)).toBe("优惠券已失效，请重新选择");
  await ask($baseUrl.productCoupon, { couponId: "3001" }, token);
  expect(await submit(token, wish)).toBe("收货地址不存在，请重新选择");
  const addressId = String((await ask($baseUrl.addAddress, home, token)).data);
  expect(
    await dataOf(
      ask($baseUrl.showPayOrder, { ...service, couponId: "3001", isUseCoupon: true }, token),
    ),
  ).toMatchObject({ couponId: "3001", realPrice: 2780, addressVo: { id: addressId } });

  const orderId = await submit(token, { ...wish, addressId });
  // The address is deleted before payment, yet the order must still show it in full below: an
  // order may not depend on the address book after it was submitted.
  await ask($baseUrl.deleteAddress, { addressId }, token);
  // A failed payment leaves the order unpaid at 1, and the same order can be paid afterwards.
  await pay(token, orderId, "failed");
  expect(await statusOf(token, orderId)).toBe(1);
  await pay(token, orderId);
  expect(await dataOf(ask($baseUrl.getOrderDetails, { orderId }, token))).toMatchObject({
    orderStatus: 2,
    realMoney: 2780,
    fullAddress: "上海市上海市徐汇区A#座 & 100%",
  });
  // toEqual and not toMatchObject: the answer may have no further fields.
  expect(await dataOf(ask($baseUrl.applyPay_orderInfo, { orderId }, token))).toEqual({
    orderType: 0,
    orderBigType: 1,
    isBindDietitian: 0,
  });

  // A function, since the same question is asked before and after the dietitian is confirmed.
  const user = () => dataOf(ask($baseUrl.userInfo, {}, token));
  expect(await user()).toMatchObject({ userType: 2, isNeedConfirmDietitian: true });
  await ask($baseUrl.user_confirmDietitian, { dietitianId: "d3" }, token);
  expect(await user()).toMatchObject({ isNeedConfirmDietitian: false, vipOrderId: orderId });
  expect(await dataOf(ask($baseUrl.dieMy, {}, token))).toMatchObject({
    dietitianName: "欧阳若兰",
    buttonStatus: 1,
  });
  // Confirming alone brings the first unread message; the member has written nothing yet.
  expect(await dataOf(ask($baseUrl.selectAppFloatingWindow, {}, token))).toMatchObject({
    name: "欧阳若兰",
    unreadCount: 1,
  });
});

test("a coupon pays once: other orders with it then cost the full price", async () => {
  const token = await tokenOf(4);
  const scale = { productId: "2021", specId: "2021-0-0", addressId: "1004-home" };
  // Submitting doesn't spend the coupon, so both orders are accepted with it and cost 179 at
  // first.
  const [first, second] = [
    await submit(token, { ...scale, couponId: "3021" }),
    await submit(token, { ...scale, couponId: "3021" }),
  ];
  const toPay = async (orderId: string) =>
    (await dataOf(ask($baseUrl.confirmPay, { orderId }, token))).realMoney;
  expect([await toPay(first), await toPay(second)]).toEqual([179, 179]);
  // This payment is opened while the coupon still counts, so it stands for the lower price of 179.
  const opened = await dataOf(
    ask($baseUrl.wxPay, { orderId: second, payMode: "WX_APP", stages: null }, token),
  );
  // Paying the first order spends the coupon. The second rises to 199, and the payment opened for
  // 179 must not go through any more.
  await pay(token, first);
  expect(await toPay(second)).toBe(199);
  expect(await standIn("payment", { ...opened, result: "paid" })).toMatchObject({ code: 501 });
  expect(
    await dataOf(
      ask(
        $baseUrl.showPayOrder,
        { productId: "2021", specsId: "2021-0-0", couponId: "3021", isUseCoupon: true },
        token,
      ),
    ),
  ).toMatchObject({ couponId: null, realPrice: 199 });
});

test("the last piece is sold once, to the first who pays", async () => {
  const token = await tokenOf(4);
  // The server runs in the same process, so changing the unit in the catalogue changes what it
  // sells.
  const [unit] = wareOf("2021").units;
  Object.assign(unit ?? {}, { stock: 1 });
  const scale = { productId: "2021", specId: "2021-0-0", addressId: "1004-home" };
  // An order reserves nothing: both are accepted for a single piece, and only the payment decides.
  const [first, second] = [await submit(token, scale), await submit(token, scale)];
  const pays = (orderId: string) =>
    ask($baseUrl.wxPay, { orderId, payMode: "WX_APP", stages: null }, token);
  // Opened before the first order is paid, to show that an open payment doesn't hold the piece
  // either.
  const opened = await dataOf(pays(second));
  await pay(token, first);
  expect(await standIn("payment", { ...opened, result: "paid" })).toMatchObject({ code: 501 });
  expect((await pays(second)).data).toBe("库存不足");
  expect((await ask($baseUrl.confirmPay, { orderId: second }, token)).data).toBe("库存不足");
});

test("a new number has no orders, and one term for each coupon", async () => {
  const token = await signUp("13912340000");
  const query: OrderQuery = { page: 1, pageSize: 5, keyword: "", orderStatus: 0, orderType: [] };
  expect((await dataOf(ask($baseUrl.getOrderListRecord, query, token))).list).toEqual([]);
  // By what the tests expect, index 2 holds the coupons on offer, 0 the claimed ones and 3 the
  // expired ones.
  const tab = async (index: number) =>
    (await dataOf(ask($baseUrl.couponList, { index, pageIndex: 1, pageSize: 5 }, token))).list;
  const offered = (await tab(2))[0];
  const { couponInfo } = await dataOf(ask($baseUrl.productDetail, { productId: "2001" }, token));
  // The product page and the coupon list must tell the same number of days.
  expect(couponInfo[0]).toMatchObject({ id: "3001", remainDays: offered.day });
  await ask($baseUrl.productCoupon, { couponId: "3001" }, token);
  // Claiming moves the coupon from one tab to the other under the same id, without leaving a
  // second one on offer.
  expect([await tab(2), await tab(0)]).toMatchObject([[], [{ id: offered.id }]]);
});

test("a coupon counts until its last day is over", async () => {
  const token = await signUp("13912340001");
  const tab = async (index: number) =>
    (await dataOf(ask($baseUrl.couponList, { index, pageIndex: 1, pageSize: 5 }, token))).list;
  const [{ id, day }] = await tab(2);
  // With 3 days left, this is the last moment of the third day from today.
  const lastMinute = dayjs().add(day, "day").endOf("day");
  // Only Date is faked. Real timers go on, since the requests to the server may need them.
  vi.useFakeTimers({ toFake: ["Date"], now: lastMinute.toDate() });
  expect(await tab(2)).toMatchObject([{ id, day: 0 }]);
  // One minute more reaches the next day, and the coupon changes tabs without anyone touching it.
  vi.setSystemTime(lastMinute.add(1, "minute").toDate());
  expect([await tab(2), await tab(3)]).toMatchObject([[], [{ id }]]);
});

test("nobody reaches another's order or address, and no visitor a paid order", async () => {
  const [owner, other] = [await tokenOf(4), await tokenOf(6)];
  const orderId = "100401";
  // Shows first that the order exists and its owner can read it; otherwise a wrong id could also
  // explain the refusals below.
  expect(await statusOf(owner, orderId)).toBe(4);
  const operations: ApiEndpoint<{ orderId: string }>[] = [
    $baseUrl.getOrderDetails,
    $baseUrl.applyPay_orderInfo,
    $baseUrl.confirmPay,
    $baseUrl.updateConfirmGoods,
    $baseUrl.deleteOrder,
  ];
  for (const endpoint of operations) {
    expect((await ask(endpoint, { orderId }, other)).code).toBe(501);
  }
  // Without a token the answer is 401, to sign in, and not the 501 that a stranger gets.
  expect((await ask($baseUrl.applyPay_orderInfo, { orderId })).code).toBe(401);
  expect((await ask($baseUrl.deleteAddress, { addressId: "1004-home" }, other)).code).toBe(501);
});

test("what isn't paid in 48 hours is cancelled, also while the payment is open", async () => {
  const token = await tokenOf(6);
  const opened = await dataOf(
    ask($baseUrl.wxPay, { orderId: "1002", payMode: "WX_APP", stages: null }, token),
  );
  // 36 hours are enough for 1002 because it is already some time old in the records: it passes 48
  // hours if it began with more than 12. Order 1001 is younger and must stay unpaid at 1.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 36 * 3600_000 });
  // The payment was opened in time but is reported too late, so it is refused.
  expect(await standIn("payment", { ...opened, result: "paid" })).toMatchObject({ code: 501 });
  expect(await statusOf(token, "1002")).toBe(0);
  expect(await statusOf(token, "1001")).toBe(1);
});

test("goods are reminded of once a day, sent, received; orders are found by state and name", async () => {
  const token = await tokenOf(4);
  const orderId = await submit(token, { productId: "2022", addressId: "1004-work" });
  await pay(token, orderId);
  const step = async (endpoint: typeof $baseUrl.urgedOrder) =>
    (await ask(endpoint, { orderId }, token)).code;
  // The second reminder on the same day fails with 500, not with the 501 of other refusals here.
  expect([await step($baseUrl.urgedOrder), await step($baseUrl.urgedOrder)]).toEqual([200, 500]);
  // Goods can't be confirmed as received before the shop has sent them.
  expect(await step($baseUrl.updateConfirmGoods)).toBe(501);
  await standIn("ship", { phone: "13800000004", orderId });
  expect(await step($baseUrl.updateConfirmGoods)).toBe(200);

  const query: OrderQuery = { page: 1, pageSize: 5, keyword: "", orderStatus: 4, orderType: [] };
  const list = (more: Partial<OrderQuery>) =>
    dataOf(ask($baseUrl.getOrderListRecord, { ...query, ...more }, token));
  expect((await list({})).list[0]).toMatchObject({ id: orderId, orderStatus: 4 });
  // Keyword and type narrow the list together; the status 4 from the query still holds.
  expect((await list({ keyword: "服务", orderType: ["NewVIP"] })).list).toHaveLength(1);
});

test("a graduate renews with a coupon and is served again", async () => {
  const token = await tokenOf(5);
  const wish = { amount: 1, productId: "2101", couponId: "" };
  // The couponId in the wish is empty, so with isUseCoupon the server picks the coupon itself:
  // 2380 less 200 gives 2180.
  const preview = (specsId: string, isUseCoupon: boolean) =>
    dataOf(
      ask(
        $baseUrl.showRenewOrder,
        { ...wish, specsId, isUseCoupon, isUsePoint: false } as never,
        token,
      ),
    );
  expect(await preview("2101-1", true)).toMatchObject({ realPrice: 2180, couponId: "3011" });
  expect(await preview("2101-1", false)).toMatchObject({ realPrice: 2380, couponId: "" });
  // The app claims a price of 1. The order must cost 2180 all the same, as the server reckons the
  // price itself.
  const order = await dataOf(
    ask(
      $baseUrl.payByRenew,
      { ...wish, couponId: "3011", specId: "2101-1", isPoint: false, realPrice: 1 } as never,
      token,
    ),
  );
  expect(order.realMoney).toBe(2180);
  await pay(token, order.id);
  expect((await dataOf(ask($baseUrl.userInfo, {}, token))).userType).toBe(4);
});
