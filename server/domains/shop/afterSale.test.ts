// @vitest-environment node
import dayjs from "dayjs";
import { afterAll, afterEach, beforeEach, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { ApiEndpoint } from "@/api/endpoint";
import type { RefundApplication } from "@/types/refund";
import type { UserPopup, UserPopupType } from "@/types/userPopup";
import { ask, pay, server, standIn, tokenOf } from "../../testClient";

// The tests pay, refund and rate on the same sample members and orders, so each needs the samples
// as they were at first.
beforeEach(() => standIn("reset", {}));
// Some tests fake the date or the timeouts. Without this, the tests after them would run on a
// clock that is shifted or stands still.
afterEach(() => vi.useRealTimers());
afterAll(() => server.close());

const phone = "13800000004";
/**
 * Object turns an absent answer into an empty object, so a failed request shows up as a failed
 * expectation and not as a TypeError while reading a field.
 */
const dataOf = async (reply: ReturnType<typeof ask>) => Object((await reply).data);

/**
 * Without more, this asks for a refund that names no price and sends nothing back.
 */
const application = (orderId: string, more: Partial<RefundApplication>): RefundApplication => ({
  orderId,
  isReduceTool: false,
  isRefundTool: false,
  reasonList: ["1.拍错了"],
  refundReason: "",
  suggest: "",
  refundPrice: null,
  ...more,
});
const apply = async (token: string, orderId: string, more: Partial<RefundApplication>) =>
  (await ask($baseUrl.refundSubmit, application(orderId, more), token)).code;
const progress = (token: string, orderId: string) =>
  dataOf(ask($baseUrl.getRefundInfo, { orderId }, token));
const statusOf = async (token: string, orderId: string) =>
  (await dataOf(ask($baseUrl.getOrderDetails, { orderId }, token))).orderStatus;

// Follows one order from application to payment, with logisticsStatus going from 0 to 1 to 2 as
// the parcel is awaited, sent and taken back.
test("goods go back to the shop, and their price to the buyer", async () => {
  const [token, other] = [await tokenOf(4), await tokenOf(6)];
  const orderId = "100415";
  // Goods need a price above zero, no higher than what can be refunded, and in whole cents: 39.01
  // is a cent too much, 12.345 has half a cent, and null names none.
  for (const refundPrice of [0, 39.01, 12.345, null]) {
    expect(await apply(token, orderId, { refundPrice })).toBe(501);
  }
  // Another member can't apply for this order, though the price would do. After the buyer's own
  // application, a second one is refused while the first is open.
  expect(await apply(other, orderId, { refundPrice: 20 })).toBe(501);
  expect(await apply(token, orderId, { refundPrice: 20, isRefundTool: true })).toBe(200);
  expect(await apply(token, orderId, { refundPrice: 20, isRefundTool: true })).toBe(501);
  expect(await progress(token, orderId)).toMatchObject({ logisticsStatus: 0, refundPrice: 20 });

  const parcel = { orderId, expressName: "顺丰", logisticsOrderNo: "SF1" };
  // The stranger tries first, so her refusal can't be due to a parcel number that was already
  // given.
  expect((await ask($baseUrl.writeOrderNo, parcel, other)).code).toBe(501);
  expect((await ask($baseUrl.writeOrderNo, parcel, token)).code).toBe(200);
  expect(await progress(token, orderId)).toMatchObject({ logisticsStatus: 1 });
  await standIn("take-back", { phone, orderId });
  await standIn("pay-back", { phone, orderId });
  expect(await progress(token, orderId)).toMatchObject({ status: 1, logisticsStatus: 2 });
  expect(await statusOf(token, orderId)).toBe(7);
});

test("a refused order can apply again; what is withdrawn leaves it as it was", async () => {
  const token = await tokenOf(4);
  const orderId = "100412";
  // Nothing is to be sent back here, so logisticsStatus is -1 and not 0.
  await apply(token, orderId, { refundPrice: 39 });
  expect(await progress(token, orderId)).toMatchObject({ status: 0, logisticsStatus: -1 });
  await standIn("refuse-refund", { phone, orderId, notes: "已经发货" });
  const refused = { status: 2, applyRefundAuditNotes: "已经发货" };
  expect(await progress(token, orderId)).toMatchObject(refused);
  // The refusal doesn't close the matter: a new application, now for 10, is accepted and moves the
  // order to status 6.
  expect(await apply(token, orderId, { refundPrice: 10 })).toBe(200);
  expect(await statusOf(token, orderId)).toBe(6);
  await ask($baseUrl.cancelRefundOrder, { orderId }, token);
  // Withdrawing the second application brings back the first with its refusal and notes, not an
  // order without any application.
  expect(await progress(token, orderId)).toMatchObject(refused);
});

test("the kit of a membership counts where it can be sent back", async () => {
  const token = await tokenOf(4);
  const orderId = "100401";
  // Asks what would be refunded, without applying. The two answers differ by the price of the kit,
  // 299, compared loosely because they are floating-point numbers.
  const offer = (isReduceTool: boolean) =>
    dataOf(ask($baseUrl.getOrderRefund, { orderId, isReduceTool }, token));
  const [withKit, without] = [await offer(true), await offer(false)];
  expect(withKit.refundPrice - without.refundPrice).toBeCloseTo(299);
  expect((await ask($baseUrl.getOrderRefund, { orderId, isReduceTool: true })).code).toBe(401);

  // The application names no price. The server fills in the same amount that it offered with the
  // kit, and waits for the parcel.
  await apply(token, orderId, { isReduceTool: true });
  expect(await progress(token, orderId)).toMatchObject({
    logisticsStatus: 0,
    isReduceTool: true,
    refundPrice: withKit.refundPrice,
  });
});

/** One of the samples buys, and is paid back. */
async function customer(account: number) {
  const token = await tokenOf(account);
  const service = async () => {
    const { vipType, beVipTime } = await dataOf(ask($baseUrl.fatMsg, {}, token));
    return { vipType, beVipTime };
  };
  return {
    token,
    service,
    async buy<Order extends object>(endpoint: ApiEndpoint<Order>, wish: object) {
      // The wish is spread last, so a test can replace any of the empty defaults, such as the
      // coupon.
      const order = { formContent: "", orderNote: "", couponId: "", ...wish };
      const { id } = await dataOf(ask(endpoint, order as never, token));
      // The order is paid before its id is returned, so callers can ask for a refund straight
      // away.
      await pay(token, id);
      return String(id);
    },
    async returns(orderId: string) {
      expect(await apply(token, orderId, {})).toBe(200);
      // The phone number is 138 and the account number filled up to eight digits: account 4 gives
      // 13800000004.
      await standIn("pay-back", { phone: `138${String(account).padStart(8, "0")}`, orderId });
    },
  };
}
const renewal = { productId: "2101", specId: "2101-0" };

test("a refund takes the days of its own order, and leaves all others", async () => {
  const { service, buy, returns } = await customer(4);
  const before = await service();
  const camp = await buy($baseUrl.payByMoney, { productId: "2002" });
  // Shows that the camp changed the service at all. Without it, the comparison after the refund
  // would also pass if buying had done nothing.
  expect(await service()).not.toEqual(before);
  await returns(camp);
  expect(await service()).toEqual(before);

  const graduate = await customer(5);
  // Buys a renewal and gives it back; the vipType of 5 must survive both steps.
  await graduate.returns(await graduate.buy($baseUrl.payByRenew, renewal));
  expect(await graduate.service()).toMatchObject({ vipType: 5 });
});

test("a refund of guard days takes those that are paid back", async () => {
  const { token, buy, returns } = await customer(4);
  const daysLeft = async () =>
    (await dataOf(ask($baseUrl.getRemainDaysOfGuard, {}, token))).guardDays;
  const guard = { productId: "2201", specId: "2201-2", discountPoint: 0, realPay: 268 };
  const orderId = await buy($baseUrl.payByGuard, guard);
  expect(await daysLeft()).toBe(55 + 90);
  // Just the date is faked, so requests and their timeouts go on as usual. It is moved after the
  // purchase, so that 60 days lie between buying and refund.
  vi.useFakeTimers({ toFake: ["Date"], now: dayjs().add(60, "day").valueOf() });
  await returns(orderId);
  // Of the 90 days bought, 60 have passed since the order and 30 are paid back: 268 × 30 / 90 =
  // 89.33. Of all 145 days 85 are left, and without those 30 it is 55.
  expect(await progress(token, orderId)).toMatchObject({ refundPrice: 89.33 });
  expect(await daysLeft()).toBe(55);
});

test("the shop sends what still waits after some minutes", async () => {
  // The timeouts must be faked before the purchases, or those started by an order would run in
  // real time and advanceTimersByTime wouldn't move them.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const { token, buy } = await customer(4);
  const wish = { productId: "2022", addressId: "1004-home" };
  const ids: string[] = [];
  for (let bought = 0; bought < 5; bought++) ids.push(await buy($baseUrl.payByMoney, wish));
  // The first order has no name because nothing is done to it: it shows what happens to one that
  // just waits.
  const [, shipped = "", returned = "", kept = "", refused = ""] = ids;
  await standIn("ship", { phone, orderId: shipped });
  for (const id of [returned, kept, refused]) await apply(token, id, { refundPrice: 39 });
  await standIn("refuse-refund", { phone, orderId: refused });
  vi.advanceTimersByTime(4 * 60_000);
  // Withdrawn after the first four minutes, when the untouched order has already been sent.
  await ask($baseUrl.cancelRefundOrder, { orderId: kept }, token);
  const states = () => Promise.all(ids.map((id) => statusOf(token, id)));
  // After four minutes the untouched order has status 3 like the one shipped by hand. The open
  // application stays at 6, the withdrawn one is back at 2, and the refused one is at 8.
  expect(await states()).toEqual([3, 3, 6, 2, 8]);
  vi.advanceTimersByTime(4 * 60_000);
  // Four more minutes send the withdrawn order as well. The open application is still held back,
  // and the refused order keeps its status but can be confirmed as received.
  expect(await states()).toEqual([3, 3, 6, 3, 8]);
  expect((await ask($baseUrl.updateConfirmGoods, { orderId: refused }, token)).code).toBe(200);
});

test("a service ends with its last paid day, and its chat and tasks go with it", async () => {
  const { token, service, buy, returns } = await customer(8);
  const renewed = await buy($baseUrl.payByRenew, renewal);
  // The older order is paid back first, while the renewal still carries the service. That gives
  // vipType 2; with the renewal gone too, it is 1.
  await returns("100801");
  expect(await service()).toMatchObject({ vipType: 2 });
  await returns(renewed);
  expect(await service()).toMatchObject({ vipType: 1 });
  expect((await ask($baseUrl.selectUserChatTable, {}, token)).data).toEqual([]);
  expect((await ask($baseUrl.majorEvent_homeShow, {}, token)).data).toEqual({ system: null });
});

test("a renewal can't be paid for once the service has been paid back", async () => {
  const { token, service, returns } = await customer(8);
  const wish = { formContent: "", orderNote: "", couponId: "", ...renewal };
  // Ordered but not paid while the service still runs. The refund that follows ends the service,
  // so the refusal must come at payment, not at ordering.
  const { id } = await dataOf(ask($baseUrl.payByRenew, wish as never, token));
  await returns("100801");
  const payment = await ask(
    $baseUrl.wxPay,
    { orderId: id, payMode: "WX_APP", stages: null },
    token,
  );
  expect(payment.data).toBe("您还不是会员，请先开通服务");
  expect(await service()).toMatchObject({ vipType: 1 });
});

test("the coupon of an order that is paid back in full can be used again", async () => {
  const { token, buy, returns } = await customer(1);
  await ask($baseUrl.productCoupon, { couponId: "3002" }, token);
  const wish = { productId: "2002", couponId: "3002" };
  const first = await buy($baseUrl.payByMoney, wish);
  await returns(first);
  const second = await buy($baseUrl.payByMoney, wish);
  const paid = async (orderId: string) =>
    (await dataOf(ask($baseUrl.getOrderDetails, { orderId }, token))).realMoney;
  // Both orders cost 369, so the coupon counted the second time too. The refund leaves the amount
  // paid on the first order unchanged.
  expect([await paid(first), await paid(second)]).toEqual([369, 369]);
});

test("a received service is rated once, for all to read at its coach", async () => {
  const token = await tokenOf(4);
  const rate = async (id: string, materialUrl = "/uploads/up/reply/a.png") => {
    const mediaList = [{ materialType: 1, materialUrl } as const];
    const rating = { id, content: "<b>很好</b>", score: 5, mediaList };
    return (await ask($baseUrl.addOrderEvaluation, rating, token)).code;
  };
  // A picture from elsewhere is refused, and that attempt doesn't use up the one rating: the same
  // order is rated successfully below.
  expect(await rate("100401", "https://a.example/a.png")).toBe(501);
  // The requests run in the order written: an order that can't be rated yet, a first rating, and
  // the same one again.
  expect([await rate("100412"), await rate("100401"), await rate("100401")]).toEqual([
    501, 200, 501,
  ]);
  const query = { objectId: "d1", objectType: "Dietitian", pageIndex: 1, pageSize: 1 };
  // A page of one entry is enough, as the new rating comes first. Its text is returned just as it
  // was typed.
  expect((await dataOf(ask($baseUrl.findAllOne, query, token))).list[0]).toMatchObject({
    content: "<b>很好</b>",
    score: 5,
    userObjectId: "1004",
  });
});

test("home no longer asks for a rating that was given, nor to use a coupon that was spent", async () => {
  const { token, buy } = await customer(4);
  // Leaves out all other notices, so that samples which cause further ones don't disturb the
  // comparison.
  const notices = async () =>
    Object((await ask($baseUrl.getUserPopup, {}, token)).data)
      .map(({ type }: UserPopup) => type)
      .filter((type: UserPopupType) => type === "Renew" || type === "ServiceReplyPopup");
  const rate = async (id: string) => {
    const rating = { id, content: "好", score: 5, mediaList: [] };
    expect((await ask($baseUrl.addOrderEvaluation, rating, token)).code).toBe(200);
  };

  await rate("100415");
  await buy($baseUrl.payByRenew, renewal);
  // Rating another order and renewing without the coupon clear neither notice. They go once 100401
  // is rated and coupon 3011 is spent.
  expect(await notices()).toEqual(["Renew", "ServiceReplyPopup"]);
  await rate("100401");
  await buy($baseUrl.payByRenew, { ...renewal, specId: "2101-1", couponId: "3011" });
  expect(await notices()).toEqual([]);
});

test("a coupon for a friend goes to the first who claims it", async () => {
  const [giver, friend, late] = [await tokenOf(4), await tokenOf(1), await tokenOf(6)];
  const tab = (token: string, index: number) =>
    dataOf(ask($baseUrl.couponList, { index, pageIndex: 1, pageSize: 20 }, token));
  const id = (await tab(giver, 0)).list.find(
    (log: { coupon: { nature: string } }) => log.coupon.nature === "share",
  ).id;
  const status = async (token: string) =>
    (await dataOf(ask($baseUrl.getCouponLogDetail, { couponLogId: id }, token))).status;
  const claim = async (token: string) =>
    (await ask($baseUrl.receiveCouponLog, { couponLogId: id }, token)).code;

  // One and the same coupon has a status that depends on who asks: 6 for its giver, 3 for those
  // who could claim it.
  expect([await status(giver), await status(friend), await status(late)]).toEqual([6, 3, 3]);
  expect(await claim(giver)).toBe(501);
  // Both claims are under way at once and one of them must fail. The codes are sorted here; that
  // the friend is the one who got it follows from the statuses below.
  expect((await Promise.all([claim(friend), claim(late)])).sort()).toEqual([200, 501]);
  expect([await status(giver), await status(friend), await status(late)]).toEqual([8, 4, 0]);
  // The coupon keeps its id when it changes hands, but its nature turns from share to normal.
  expect((await tab(friend, 0)).list).toMatchObject([{ id, coupon: { nature: "normal" } }]);

  const own = (await tab(giver, 2)).list[0].id;
  expect((await ask($baseUrl.getCouponLogDetail, { couponLogId: own }, friend)).code).toBe(501);
  // The same member claims twice at the same time, and just one claim may succeed.
  const claims = [1, 2].map(() => ask($baseUrl.receiveCoupon, { couponId: own }, giver));
  expect((await Promise.all(claims)).map(({ code }) => code).sort()).toEqual([200, 501]);
});
