import { beforeEach, expect, test, vi } from "vitest";
import { createGuardPurchase } from "./guardPurchase";

const { $http } = vi.hoisted(() => ({ $http: vi.fn() }));
vi.mock("@/api", async (original) => ({ ...(await original<object>()), $http }));
vi.mock("./orderGuardDays", () => ({ orderGuardDays: (order: object) => $http("order", order) }));

const offer = (coins: number) => ({
  code: 200,
  data: {
    productId: "p",
    guardList: [30, 60, 90].map((day) => ({
      ...{ day, specId: `s${day}`, originalMoney: 99, discountMoney: coins / 20 },
      ...{ discountOfPoint: coins, realMoney: 99 - coins / 20 },
    })),
  },
});
const orders = () =>
  $http.mock.calls.flatMap(([endpoint, data]) => (endpoint === "order" ? [data] : []));

beforeEach(() => void $http.mockReset());

test("an order never mixes two choices: a failed or late offer is asked for first", async () => {
  const purchase = createGuardPurchase();
  $http.mockResolvedValueOnce(offer(380));
  await purchase.load();
  purchase.place.value = 2;

  $http.mockResolvedValueOnce({ code: 500, data: "忙" });
  await purchase.toggleCoins();
  $http.mockResolvedValueOnce(offer(0));
  await purchase.order();
  expect(orders()).toEqual([]);

  $http.mockResolvedValueOnce({ code: 200, data: { id: "1", realMoney: 99 } });
  await purchase.order();
  expect(orders()).toMatchObject([{ specId: "s90", discountPoint: 0, realPay: 99 }]);
});

test("two quick taps on the coin box end with the offers of the last choice", async () => {
  const purchase = createGuardPurchase();
  const answers: ((reply: unknown) => void)[] = [];
  $http.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const taps = [purchase.toggleCoins(), purchase.toggleCoins()];
  answers[1]?.(offer(380));
  answers[0]?.(offer(0));
  await Promise.all(taps);
  expect([purchase.usesCoins.value, purchase.chosen.value?.realMoney]).toEqual([true, 80]);
});
