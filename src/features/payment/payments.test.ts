import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import { $baseUrl, type ApiEndpoint } from "@/api";
import { followServerClock } from "@/api/serverClock";
import { CANCELLED, PhoneFailure } from "@/platform/phone";
import { storage } from "@/settings/storage";
import { useUserStore } from "@/store";
import { createPayments } from "./payments";

const { $http, payment, showToast, showModal } = vi.hoisted(() => ({
  $http: vi.fn<(endpoint: ApiEndpoint) => Promise<object>>(),
  payment: vi.fn(),
  showToast: vi.fn(),
  showModal: vi.fn(),
}));
vi.mock("@/api", async (original) => ({ ...(await original<object>()), $http }));
vi.mock("@/common/ults", () => ({ $utils: { showToast } }));
vi.mock("@/platform/overlays", () => ({ showModal, maskPage: () => () => {} }));
vi.mock("./pay", () => ({ payment }));

/** What the server answers; nothing where the line loses it. */
let answers: { record?: object; look?: object; order?: object };

const unpaid = { code: 200, data: { orderStatus: 1 } };
const isPaid = { code: 200, data: { orderStatus: 2 } };
const busy = { code: 500, data: "系统繁忙" };
const ended = { code: 401, data: "登录已过期" };
const noAnswer = new PhoneFailure("no answer");

const open = (isRestored = false) => createPayments(isRestored, () => true);
const order = (orderId: string) => ({ orderId, provider: "wxpay" as const, stages: null });
const watched = () => Object.keys(storage.read("paying") ?? {});

beforeEach(() => {
  vi.resetAllMocks();
  localStorage.clear();
  setActivePinia(createPinia());
  useUserStore().$patch({ token: "T", userInfo: { id: "1" } });
  followServerClock("2026-05-02 08:00:00");
  storage.write("paying", { 6: { payerId: "1", since: "2026-05-01 23:50:00" } });
  answers = { record: { code: 200, data: { id: "1" } }, look: unpaid, order: { code: 200 } };
  $http.mockImplementation(async ({ url }) => {
    const { getOrderDetails, userInfo } = $baseUrl;
    const kind = { [getOrderDetails.url]: "look", [userInfo.url]: "record" } as const;
    const answer = answers[kind[url] ?? "order"];
    if (!answer) throw new Error("No line");
    return answer;
  });
});

test.each([
  ["is unpaid", unpaid, "7", 0],
  ["is gone", { code: 501, data: "订单不存在" }, "7", 0],
  ["is paid", isPaid, "6", 1],
  ["may be paid", busy, undefined, 1],
  ["got lost", undefined, undefined, 1],
  ["is null", { code: 200, data: null }, undefined, 1],
])("where the former order %s", async (_, look, paid, questions) => {
  answers.look = look;
  showModal.mockResolvedValue(true);
  expect(await open().pay(order("7"))).toBe(paid);
  expect(payment).toHaveBeenCalledTimes(paid === "7" ? 1 : 0);
  expect(showModal).toHaveBeenCalledTimes(questions);
});

test("another order is paid all the same if the user says so, who isn't asked again", async () => {
  showModal.mockResolvedValue(false);
  payment.mockRejectedValue(new PhoneFailure("cancelled", CANCELLED));
  answers.look = busy;
  const { pay } = open();
  await pay(order("7"));
  await pay(order("7"));
  expect(showModal).toHaveBeenCalledTimes(1);

  // On another page, it may be the same purchase.
  answers.look = isPaid;
  await open().pay(order("8"));
  await open().pay(order("8"));
  expect(showModal).toHaveBeenCalledTimes(2);
  expect(payment).toHaveBeenCalledTimes(4);
});

test("an order that was paid after all leads on from the page that has asked for its money", async () => {
  storage.remove("paying");
  const { pay, findPaid } = open();
  payment.mockRejectedValueOnce(noAnswer);
  expect(await pay(order("7"))).toBeUndefined();
  expect(await findPaid()).toBeUndefined();
  answers.look = isPaid;
  expect(await findPaid()).toBe("7");

  expect(await open().findPaid()).toBeUndefined();
  expect(await open(true).findPaid()).toBe("7");
});

test("each order stays under watch that was asked for, until it is cancelled", async () => {
  answers.order = ended;
  await open().pay(order("7"));
  expect(watched()).toEqual(["6"]);

  answers.order = { code: 200 };
  payment.mockRejectedValueOnce(new PhoneFailure("cancelled", CANCELLED));
  await open().pay(order("7"));
  expect(watched()).toEqual(["6"]);

  payment.mockRejectedValueOnce(noAnswer);
  await open().pay(order("7"));
  payment.mockRejectedValueOnce(new PhoneFailure("cancelled", CANCELLED));
  await open().pay(order("7"));
  expect(watched()).toEqual(["6", "7"]);
});

test.each([{ code: 200, data: { id: "1" } }, { code: 200, data: null }, busy, undefined])(
  "who has just signed in hears of the former order, whatever her record answers",
  async (record) => {
    useUserStore().$patch({ userInfo: null });
    answers = { ...answers, record, look: isPaid };
    showModal.mockResolvedValue(true);
    expect(await open().pay(order("7"))).toBe("6");
    expect(payment).not.toHaveBeenCalled();
  },
);

test("neither somebody else's order nor one of another day is in the way", async () => {
  answers.look = isPaid;
  useUserStore().$patch({ userInfo: { id: "2" } });
  expect(await open().pay(order("7"))).toBe("7");
  expect(watched()).toEqual(["6", "7"]);

  followServerClock("2026-05-02 23:51:00");
  useUserStore().$patch({ userInfo: { id: "1" } });
  expect(await open().pay(order("8"))).toBe("8");
});

test("a page that was left while the order was asked for opens no payment", async () => {
  const isWaitedFor = vi.fn().mockReturnValue(false).mockReturnValueOnce(true);
  storage.remove("paying");
  expect(await createPayments(false, isWaitedFor).pay(order("7"))).toBeUndefined();
  expect($http).toHaveBeenCalledOnce();
  expect(payment).not.toHaveBeenCalled();
});

test("an order that turns out to be paid leads on", async () => {
  answers = { ...answers, order: { code: 501, data: "订单已支付" }, look: isPaid };
  expect(await open().pay(order("6"))).toBe("6");
  expect(showToast).toHaveBeenCalledWith("订单已支付");
  expect(payment).not.toHaveBeenCalled();
});
