import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import { $baseUrl, serverTime } from "@/api";
import { useUserStore } from "@/store";
import type { OrderListItem } from "@/types/order";
import { submitOrder } from "./submitOrder";

const { $http } = vi.hoisted(() => ({ $http: vi.fn() }));
vi.mock("@/api", async (original) => ({ ...(await original<object>()), $http }));

beforeEach(() => {
  vi.useFakeTimers().setTimerTickMode("nextTimerAsync");
  localStorage.clear();
  setActivePinia(createPinia());
  useUserStore().$patch({ token: "T", userInfo: { id: "7" } });
});

const form = {
  ...{ formContent: "", orderNote: "", isAnonymous: false, productId: "1", productNum: 1 },
  ...{ addressId: "home", addressText: "家", realPrice: 369, couponId: "c" },
};
const standing = { type: "NewVIP", orderStatus: 1, realMoney: 369, amount: 1 } as const;
const [goesOn, tells, isNew] = [{ data: { id: "lost" } }, { code: 501 }, { data: { id: "new" } }];

interface Case {
  /** What the server lists, and how the form was and is. */
  order?: Partial<OrderListItem>;
  sent?: Partial<typeof form>;
  next?: Partial<typeof form>;
}
const free = { orderStatus: 2, realMoney: 0 } as const;

test.each<[string, Case, object]>([
  ["waits for its money", {}, goesOn],
  ["has spent the coupon", { next: { couponId: "", realPrice: 399 } }, goesOn],
  ["asks for more than the page shows now", { order: { realMoney: 399 } }, tells],
  ["goes where the address was before it was edited", { next: { addressText: "公司" } }, tells],
  ["has another note", { next: { orderNote: "请包好" } }, tells],
  ["was cancelled", { order: { orderStatus: 0 } }, isNew],
  ["was paid", { order: { orderStatus: 2 } }, isNew],
  ["was to cost nothing", { order: free, sent: { realPrice: 0 } }, { data: { orderId: "lost" } }],
  [
    "cost nothing, and has another note",
    { order: free, sent: { realPrice: 0 }, next: { realPrice: 0, orderNote: "请包好" } },
    { code: 501, data: "上一笔订单已提交成功，可在我的订单中查看" },
  ],
  ["somebody else has paid for", { order: free }, isNew],
  ["other pages sell", { order: { type: "ActingCard" } }, isNew],
])("after a lost answer, an order that %s", async (_, { order, sent, next }, outcome) => {
  $http.mockRejectedValue(new Error("No line"));
  expect(await submitOrder({ ...form, ...sent })).toMatchObject({ code: 500 });
  const stands = { ...standing, ...order, id: "lost", createTime: serverTime() };

  $http.mockImplementation(async (endpoint) => {
    if (endpoint === $baseUrl.payByMoney) return { code: 200, data: { id: "new" } };
    return { code: 200, data: endpoint === $baseUrl.confirmPay ? stands : { list: [stands] } };
  });
  expect(await submitOrder({ ...form, ...next })).toMatchObject(outcome);
  expect(await submitOrder({ ...form, ...next })).toMatchObject(isNew);
});

test("an exchange and an order that got no answer are each made once", async () => {
  const exchange = { ...form, productId: "9", realPrice: 0 };
  $http.mockRejectedValue(new Error("No line"));
  await submitOrder(exchange);
  await submitOrder(form);
  const exchanged = { ...standing, ...free, id: "exchanged", createTime: serverTime() };
  const ordered = { ...standing, id: "ordered", createTime: serverTime() };
  $http.mockImplementation(async (endpoint) => ({
    code: 200,
    data: endpoint === $baseUrl.confirmPay ? ordered : { list: [ordered, exchanged] },
  }));
  expect(await submitOrder(form)).toMatchObject({ data: { id: "ordered" } });
  expect(await submitOrder(exchange)).toMatchObject({ data: { orderId: "exchanged" } });
});

test("an exchange that got no answer is told of, also to what a coupon has made free since", async () => {
  $http.mockRejectedValue(new Error("No line"));
  await submitOrder({ ...form, productId: "9", realPrice: 0 });
  await submitOrder(form);
  const exchanged = { ...standing, ...free, id: "exchanged", createTime: serverTime() };
  $http.mockImplementation(async (endpoint) => ({
    code: 200,
    data: endpoint === $baseUrl.payByMoney ? { id: "new" } : { list: [exchanged] },
  }));
  expect(await submitOrder({ ...form, realPrice: 0 })).toMatchObject({ code: 501 });
  expect(await submitOrder({ ...form, realPrice: 0 })).toMatchObject(isNew);
});

test("an order that still travels is shared by whoever sees its price, and by nobody else", async () => {
  let made = 0;
  $http.mockImplementation(async () => ({ code: 200, data: { id: ++made } }));
  const prices = [369, 369, 339];
  const replies = prices.map((realPrice) => submitOrder({ ...form, realPrice }));
  expect(await Promise.all(replies)).toMatchObject([
    { data: { id: 1, realMoney: 369 } },
    { data: { id: 1 } },
    { data: { id: 2, realMoney: 339 } },
  ]);
});
