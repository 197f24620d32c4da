// @vitest-environment node
import { afterAll, beforeEach, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { RefundApplication } from "@/types/refund";
import { ask, server, standIn, tokenOf } from "../../testClient";

beforeEach(() => standIn("reset", {}));
afterAll(() => server.close());

const phone = "13800000004";
const dataOf = async (reply: ReturnType<typeof ask>) => Object((await reply).data);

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

test("goods go back to the shop, and their price to the buyer", async () => {
  const [token, other] = [await tokenOf(4), await tokenOf(6)];
  const orderId = "100415";
  for (const refundPrice of [0, 39.01, 12.345, null]) {
    expect(await apply(token, orderId, { refundPrice })).toBe(501);
  }
  expect(await apply(other, orderId, { refundPrice: 20 })).toBe(501);
  expect(await apply(token, orderId, { refundPrice: 20, isRefundTool: true })).toBe(200);
  expect(await apply(token, orderId, { refundPrice: 20, isRefundTool: true })).toBe(501);
  expect(await progress(token, orderId)).toMatchObject({ logisticsStatus: 0, refundPrice: 20 });

  const parcel = { orderId, expressName: "顺丰", logisticsOrderNo: "SF1" };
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
  await apply(token, orderId, { refundPrice: 39 });
  expect(await progress(token, orderId)).toMatchObject({ status: 0, logisticsStatus: -1 });
  await standIn("refuse-refund", { phone, orderId, notes: "已经发货" });
  const refused = { status: 2, applyRefundAuditNotes: "已经发货" };
  expect(await progress(token, orderId)).toMatchObject(refused);
  expect(await apply(token, orderId, { refundPrice: 10 })).toBe(200);
  expect(await statusOf(token, orderId)).toBe(6);
  await ask($baseUrl.cancelRefundOrder, { orderId }, token);
  expect(await progress(token, orderId)).toMatchObject(refused);
});

test("a membership that is paid back ends; its kit counts where it can be sent back", async () => {
  const token = await tokenOf(4);
  const orderId = "100401";
  const offer = (isReduceTool: boolean) =>
    dataOf(ask($baseUrl.getOrderRefund, { orderId, isReduceTool }, token));
  const [withKit, without] = [await offer(true), await offer(false)];
  expect(withKit.refundPrice - without.refundPrice).toBeCloseTo(299);
  expect((await ask($baseUrl.getOrderRefund, { orderId, isReduceTool: true })).code).toBe(401);

  await apply(token, orderId, { isReduceTool: true });
  expect(await progress(token, orderId)).toMatchObject({
    logisticsStatus: 0,
    isReduceTool: true,
    refundPrice: withKit.refundPrice,
  });
  await standIn("pay-back", { phone, orderId });
  expect((await dataOf(ask($baseUrl.userInfo, {}, token))).userType).toBe(1);
});

test("a received service is rated once, for all to read at its coach", async () => {
  const token = await tokenOf(4);
  const rate = async (id: string, materialUrl = "/uploads/up/reply/a.png") => {
    const mediaList = [{ materialType: 1, materialUrl } as const];
    const rating = { id, content: "<b>很好</b>", score: 5, mediaList };
    return (await ask($baseUrl.addOrderEvaluation, rating, token)).code;
  };
  expect(await rate("100401", "https://a.example/a.png")).toBe(501);
  expect([await rate("100412"), await rate("100401"), await rate("100401")]).toEqual([
    501, 200, 501,
  ]);
  const query = { objectId: "d1", objectType: "Dietitian", pageIndex: 1, pageSize: 1 };
  expect((await dataOf(ask($baseUrl.findAllOne, query, token))).list[0]).toMatchObject({
    content: "<b>很好</b>",
    score: 5,
    userObjectId: "1004",
  });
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

  expect([await status(giver), await status(friend), await status(late)]).toEqual([6, 3, 3]);
  expect(await claim(giver)).toBe(501);
  expect((await Promise.all([claim(friend), claim(late)])).sort()).toEqual([200, 501]);
  expect([await status(giver), await status(friend), await status(late)]).toEqual([8, 4, 0]);
  expect((await tab(friend, 0)).list).toMatchObject([{ id, coupon: { nature: "normal" } }]);

  const own = (await tab(giver, 2)).list[0].id;
  expect((await ask($baseUrl.getCouponLogDetail, { couponLogId: own }, friend)).code).toBe(501);
  const claims = [1, 2].map(() => ask($baseUrl.receiveCoupon, { couponId: own }, giver));
  expect((await Promise.all(claims)).map(({ code }) => code).sort()).toEqual([200, 501]);
});
