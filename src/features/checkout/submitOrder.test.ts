import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import { $baseUrl, serverTime } from "@/api";
import { useUserStore } from "@/store";
import type { OrderListItem } from "@/types/order";
import { submitOrder } from "./submitOrder";

const { $http } = vi.hoisted(() => ({ $http: vi.fn() }));
vi.mock("@/api", async (original) => ({ ...(await original<object>()), $http }));

beforeEach(() => {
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

test.each<[string, Partial<OrderListItem>, Partial<typeof form>, object]>([
  ["waits for its money", {}, {}, goesOn],
  ["has spent the coupon", {}, { couponId: "", realPrice: 399 }, goesOn],
  ["asks for more than the page shows now", { realMoney: 399 }, {}, tells],
  ["goes to where the address was before it was edited", {}, { addressText: "公司" }, tells],
  ["has another note", {}, { orderNote: "请包好" }, tells],
  ["was cancelled", { orderStatus: 0 }, {}, isNew],
  ["was paid", { orderStatus: 2 }, {}, isNew],
  ["was paid, before another address was chosen", { orderStatus: 2 }, { addressText: "" }, isNew],
  ["asked for no money", { orderStatus: 2, realMoney: 0 }, {}, { data: { orderId: "lost" } }],
  ["asked for none, and was cancelled", { orderStatus: 0, realMoney: 0 }, {}, isNew],
  ["is of a kind that other pages sell", { type: "ActingCard" }, {}, isNew],
])("after a lost answer, an order that %s", async (_, order, change, outcome) => {
  const stands = { ...standing, ...order, id: "lost", createTime: serverTime() };
  $http.mockRejectedValue(new Error("No line"));
  expect(await submitOrder(form)).toMatchObject({ code: 500 });

  $http.mockImplementation(async (endpoint) => {
    if (endpoint === $baseUrl.payByMoney) return { code: 200, data: { id: "new" } };
    const data = endpoint === $baseUrl.confirmPay ? stands : { list: [stands] };
    return { code: 200, data };
  });
  expect(await submitOrder({ ...form, ...change })).toMatchObject(outcome);
  expect(await submitOrder({ ...form, ...change })).toMatchObject(isNew);
});
