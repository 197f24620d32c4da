import { beforeEach, expect, test, vi } from "vitest";
import { createCheckout } from "./checkout";

const { $http, showToast } = vi.hoisted(() => ({ $http: vi.fn(), showToast: vi.fn() }));
vi.mock("@/api", () => ({
  $http,
  $baseUrl: { showPayOrder: "summary", allAddress: "addresses" },
  answered: (request: unknown) => request,
  messageOf: String,
}));
vi.mock("@/common/ults", () => ({ $utils: { showToast } }));
vi.mock("./submitOrder", () => ({ submitOrder: (order: object) => $http("order", order) }));

const summary = (fields: object) => ({
  code: 200,
  data: { expressType: 1, shopNum: 1, realPrice: 100, couponId: null, addressVo: null, ...fields },
});
const notes = { formContent: "", orderNote: "", isAnonymous: false };
const asked = (name: string) => $http.mock.calls.filter(([key]) => key === name);

beforeEach(() => vi.resetAllMocks());

test("the page takes the coupon that the server names, and can decline it", async () => {
  const checkout = createCheckout({ productId: "1", couponId: "gone" });
  $http.mockReturnValue({ code: 500, data: "系统繁忙" });
  await checkout.load();
  $http.mockImplementation((_, { couponId }: { couponId: string }) =>
    summary(couponId ? { couponId: "best", realPrice: 80 } : {}),
  );
  await checkout.load();
  expect(asked("summary").map(([, request]) => request)).toEqual([
    { productId: "1", couponId: "gone", isUseCoupon: true },
    { productId: "1", couponId: "gone", isUseCoupon: true },
    { productId: "1", couponId: "best", isUseCoupon: true },
  ]);
  await checkout.load("");
  expect([checkout.info.value?.couponId, checkout.isLoading.value]).toEqual([null, false]);
});

test("the chosen address outlives every summary, until it is deleted", async () => {
  const checkout = createCheckout({ productId: "1", couponId: "" });
  $http.mockReturnValue(summary({ addressVo: { id: "home" } }));
  await checkout.load();
  checkout.address.value = { id: "work" } as typeof checkout.address.value;
  await checkout.load();
  expect(checkout.address.value?.id).toBe("work");

  $http.mockReturnValue({ code: 200, data: [{ id: "home" }] });
  await checkout.checkAddress();
  expect(checkout.address.value).toBeNull();
});

test.each([
  [
    { id: "7", orderId: "9", realMoney: 100 },
    { id: "7", isPaid: false },
  ],
  [
    { id: "7", orderId: "9", realMoney: 0 },
    { id: "9", isPaid: true },
  ],
  [
    { id: "7", realMoney: 0 },
    { id: "7", isPaid: false },
  ],
])("of a new order %o, %o is left to do", async (order, outcome) => {
  const checkout = createCheckout({ productId: "1", couponId: "" });
  $http.mockReturnValue(summary({}));
  await checkout.load();
  $http.mockReturnValue({ code: 200, data: order });
  expect(await checkout.submit(notes)).toMatchObject(outcome);
});

test("an order is sent as it is shown: not while a new price is on its way, nor with a refused coupon, nor without one that got lost", async () => {
  const checkout = createCheckout({ productId: "1", specsId: "s", couponId: "" });
  $http.mockReturnValue(summary({ expressType: 0 }));
  await checkout.load();

  let answer: (reply: object) => void = () => {};
  $http.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  void checkout.load("other");
  expect(await checkout.submit(notes)).toBeUndefined();
  const isPriced = checkout.isPriced();
  answer({ code: 501, data: "暂时不行" });
  expect(await isPriced).toBe(false);

  $http.mockReturnValue({ code: 200, data: { id: "7", realMoney: 100 } });
  expect(await checkout.submit(notes)).toMatchObject({ id: "7", money: 100 });
  expect(asked("order").map(([, request]) => request)).toEqual([
    { ...notes, productId: "1", specId: "s", productNum: 1, realPrice: 100 },
  ]);

  $http.mockReturnValue({ code: 500 });
  await checkout.load("lost");
  expect(await checkout.isPriced()).toBe(false);
  $http.mockReturnValue(summary({ couponId: "lost" }));
  expect(await checkout.isPriced()).toBe(true);
  expect(asked("summary").at(-1)?.[1]).toMatchObject({ couponId: "lost" });
});
