// @vitest-environment node
import { afterAll, beforeEach, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { AddressForm } from "@/types/address";
import { ask, pay, server, standIn, tokenOf } from "../../testClient";
import { earnCoins, spendCoins } from "../coins";
import { memberWith } from "../members";

// The tests spend beans and place orders for the same member, so each starts from the samples.
beforeEach(() => standIn("reset", {}));
afterAll(() => server.close());

const form = { formContent: "", isAnonymous: false, orderNote: "", productNum: 1 };
const home: AddressForm = {
  id: null,
  userName: "苏晚晴",
  mobile: "13800000004",
  province: "上海市",
  city: "上海市",
  country: "徐汇区",
  details: "88号",
  countryCode: "+86",
  isDefault: true,
  tagList: [],
};
const dataOf = async (reply: ReturnType<typeof ask>) => Object((await reply).data);
const beansOf = async (token: string): Promise<number> =>
  (await dataOf(ask($baseUrl.showPersonalProperty, {}, token))).point;

/**
 * Adds an address, because goods need one, and reads the beans before anything is ordered. What a
 * test spends is measured against had.
 */
async function buyer() {
  const token = await tokenOf(4);
  const addressId = String((await ask($baseUrl.addAddress, home, token)).data);
  const order = (more: object) =>
    ask($baseUrl.payByMoney, { ...form, addressId, ...more } as never, token);
  return { token, order, had: await beansOf(token) };
}

test("goods for beans alone are paid at once; others when their money has come", async () => {
  const { token, order, had } = await buyer();
  // The second colour costs 300 + 20 × 1 = 320 beans and no money. The answer has an orderId
  // because nothing is left to pay.
  const shaker = await dataOf(order({ productId: "4001", specId: "4001-1" }));
  expect(shaker.orderId).toBe(shaker.id);
  expect(await beansOf(token)).toBe(had - 320);

  const tea = await dataOf(order({ productId: "4002" }));
  // This one also costs 9.9 yuan, so no orderId comes back and the beans stay until the payment:
  // then 320 + 300 = 620 are gone.
  expect(tea.orderId).toBeUndefined();
  expect(await beansOf(token)).toBe(had - 320);
  await pay(token, tea.id);
  expect(await beansOf(token)).toBe(had - 620);
  // Asked without a token: the log is open to everyone and shows the buyer's name masked.
  const log = await dataOf(ask($baseUrl.getBeanNewLog, { limit: 10, type: 0 }));
  expect(log[0]).toBe("苏** 兑换商品：蜂蜜柚子茶 -300营养豆");
});

test("a coupon can pay for all the money, and the order is done", async () => {
  const { token, order } = await buyer();
  await ask($baseUrl.productCoupon, { couponId: "3031" }, token);
  const tea = await dataOf(order({ productId: "4002", couponId: "3031" }));
  // The coupon covers the 9.9 yuan, so the order is complete without a call to pay.
  expect(tea.orderId).toBe(tea.id);
});

test("beans that were spent meanwhile pay for nothing, and exactly enough are enough", async () => {
  const { token, order, had } = await buyer();
  const { id } = await dataOf(order({ productId: "4002" }));
  const payment = () =>
    ask($baseUrl.wxPay, { orderId: id, payMode: "WX_APP", stages: null }, token);
  const member = memberWith("13800000004");
  // Leaves 299 beans, one fewer than the tea costs. Both the order placed earlier and a new one
  // are refused; with one bean more the earlier order can be paid, and nothing remains.
  spendCoins(member, had - 299, "");
  expect([(await payment()).data, (await order({ productId: "4002" })).data]).toEqual([
    "营养豆不足",
    "营养豆不足",
  ]);
  earnCoins(member, 1, "");
  await pay(token, id);
  expect(await beansOf(token)).toBe(0);
});

test("the mall is searched, filtered by the asking member, and remembers her searches", async () => {
  const token = await tokenOf(4);
  const find = (keyword: string, type = 0, by = token) =>
    dataOf(
      ask(
        $baseUrl.getBeanProductByPage,
        { keyword, pageIndex: 1, pageSize: 6, sortPoint: 0, type },
        by,
      ),
    );
  expect((await find("")).totalCount).toBe(40);
  // Without a member there are no beans to compare with, so the filter for what she can afford
  // finds nothing.
  expect((await find("", 1, "")).totalCount).toBe(0);
  const affordable = await find("", 1);
  expect(affordable.list.every(({ isExchange }: { isExchange: boolean }) => isExchange)).toBe(true);
  // The signs & and % must arrive as part of the keyword. The search finds nothing but is still
  // remembered, while the searches with an empty keyword are not.
  expect((await find("a&b%")).totalCount).toBe(0);
  const records = await dataOf(ask($baseUrl.getUserSearchRecord, { type: "productPoint" }, token));
  expect(records).toMatchObject([{ content: "a&b%" }]);
});

test("guard days count once they are paid, partly with coins", async () => {
  const token = await tokenOf(4);
  const daysOf = async () =>
    (await dataOf(ask($baseUrl.getRemainDaysOfGuard, {}, token))).guardDays as number;
  const [had, beans] = [await daysOf(), await beansOf(token)];
  const { guardList, productId } = await dataOf(
    ask($baseUrl.getBuyGuardInfo, { isUsePoint: true }, token),
  );
  const { day, realMoney, discountMoney, discountOfPoint, specId } = guardList[0];
  // One yuan of discount costs 20 beans.
  expect(discountOfPoint).toBe(20 * discountMoney);
  const wish = { discountMoney, discountPoint: discountOfPoint, guardDays: day, productId, specId };
  // The amount the app claims to pay is checked by the server, so an order for 1 yuan is refused
  // although all else is right.
  expect((await ask($baseUrl.payByGuard, { ...wish, realPay: 1 }, token)).code).not.toBe(200);
  const order = await dataOf(ask($baseUrl.payByGuard, { ...wish, realPay: realMoney }, token));
  // The order alone adds no days. The payment adds the 30 days and takes the beans for the
  // discount.
  expect(await daysOf()).toBe(had);
  await pay(token, order.id);
  expect([await daysOf(), await beansOf(token)]).toEqual([had + 30, beans - discountOfPoint]);
});
