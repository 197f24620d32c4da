import { beforeEach, expect, test, vi } from "vitest";
import { wait } from "@/common/wait";
import type { RenewWare, SpecInfo } from "@/types/product";
import { priceRange } from "./priceRange";
import { createRenewal } from "./renewal";

const { $http, showToast } = vi.hoisted(() => ({ $http: vi.fn(), showToast: vi.fn() }));
vi.mock("@/api", () => ({
  $http,
  $baseUrl: { showRenewOrder: "preview" },
  answered: (request: unknown) => request,
  messageOf: String,
}));
vi.mock("@/common/ults", () => ({ $utils: { showToast } }));
vi.mock("./orderRenewal", () => ({ orderRenewal: (order: object) => $http("order", order) }));

const ware = (id: string, isSpec = 1) => ({ id, isSpec, name: id, imagePath: "" }) as RenewWare;
const spec = (id: string) => ({ id, price: 1, isStock: false, stock: 0 }) as SpecInfo;
const previews = () => $http.mock.calls.filter(([key]) => key === "preview");

beforeEach(() => vi.resetAllMocks());

test("a spec brings the server's coupon, whatever was chosen before; a new product drops the spec", async () => {
  $http.mockImplementation((_, { isUseCoupon }) => ({
    code: 200,
    data: isUseCoupon ? { couponId: "best", couponLogId: "log" } : {},
  }));
  const renewal = createRenewal();
  renewal.choose(ware("1"));
  expect(renewal.isComplete.value).toBe(false);
  await wait(0);
  renewal.chooseSpec(spec("s"));
  await wait(0);
  expect([renewal.coupon.value, renewal.isComplete.value]).toEqual([
    { id: "best", logId: "log" },
    true,
  ]);

  renewal.useCoupon({ id: "", logId: "" });
  await wait(0);
  expect(previews().at(-1)?.[1]).toMatchObject({ isUseCoupon: false, specsId: "s" });
  renewal.choose(ware("2"));
  expect([renewal.selectSpec.value, renewal.isComplete.value]).toEqual([null, false]);
});

test("another product is ordered with a coupon of its own, the same one keeps what was chosen", async () => {
  $http.mockImplementation((_, { isUseCoupon, productId, couponId }) => ({
    code: 200,
    data: isUseCoupon ? { couponId: couponId === "mine" ? `for ${productId}` : couponId } : {},
  }));
  const renewal = createRenewal();
  const chosen = async (id: string) => {
    renewal.choose(null);
    renewal.choose(ware(id, 0));
    await wait(0);
    return renewal.coupon.value.id;
  };
  await chosen("1");
  renewal.useCoupon({ id: "mine", logId: "log" });
  expect([await chosen("1"), await chosen("2")]).toEqual(["mine", "for 2"]);
});

test("only the newest price counts, and nothing is ordered before it has come", async () => {
  const answers: ((reply: object) => void)[] = [];
  $http.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const renewal = createRenewal();
  renewal.choose(ware("1", 0));
  renewal.choose(ware("2", 0));
  expect(await renewal.order()).toBeUndefined();
  answers[1]?.({ code: 200, data: { realPrice: 20 } });
  answers[0]?.({ code: 200, data: { realPrice: 10 } });
  await wait(0);
  void renewal.order();
  expect($http.mock.calls.at(-1)).toMatchObject(["order", { productId: "2", realPrice: 20 }]);
});

test("a price that was lost is asked for again before anything is ordered", async () => {
  $http.mockReturnValueOnce({ code: 500, data: undefined });
  $http.mockReturnValue({ code: 200, data: { realPrice: 20 } });
  const renewal = createRenewal();
  renewal.choose(ware("1", 0));
  await wait(0);
  expect(await renewal.order()).toBeUndefined();
  expect([previews().length, renewal.model.value.realPrice]).toEqual([2, 20]);
  expect(await renewal.order()).toEqual({ realPrice: 20 });
});

test("the coupon that a refused price would have brought comes before others can be chosen", async () => {
  const renewal = createRenewal();
  $http.mockReturnValue({ code: 500, data: "系统繁忙" });
  renewal.choose(ware("1"));
  renewal.chooseSpec(spec("s"));
  expect(await renewal.isPriced()).toBe(false);
  $http.mockReturnValue({ code: 200, data: { couponId: "best", couponLogId: "log" } });
  expect(await renewal.isPriced()).toBe(true);
  expect(renewal.coupon.value).toEqual({ id: "best", logId: "log" });
});

test.each([
  [undefined, ""],
  [[], ""],
  [[100], "￥100"],
  [[300, 100], "￥100~300"],
  [[100, 100], "￥100~100"],
])("the prices %j read %j", (prices, text) => {
  expect(priceRange(prices?.map((price) => ({ price })))).toBe(text);
});
