import { mount } from "@vue/test-utils";
import { beforeEach, expect, test, vi } from "vitest";
import PopupPayment from "./popup-payment.vue";

const { $http, pay, showToast, showModal, isOnTop, redirect, page, user, kept } = vi.hoisted(
  () => ({
    page: { isInSight: true, isRestored: false },
    user: { userInfo: { id: "1" }, known: async () => {} },
    isOnTop: vi.fn(),
    redirect: vi.fn(),
    $http: vi.fn(),
    pay: vi.fn(),
    showToast: vi.fn(),
    showModal: vi.fn(),
    /** On the phone. */
    kept: new Map<string, unknown>(),
  }),
);
vi.mock("@/api", () => ({
  $http,
  $baseUrl: { wxPay: "wxPay", aliPay: "aliPay" },
  serverTime: () => "2026-05-02 08:00:00",
  silent: (endpoint: unknown) => endpoint,
  answered: (request: unknown) => request,
  isLost: ({ code }: { code: number }) => code === 500,
  messageOf: String,
}));
vi.mock("@/common/ults", () => ({ $utils: { showToast } }));
vi.mock("@/settings/storage", () => ({
  storage: {
    read: (key: string) => kept.get(key),
    write: (key: string, value: unknown) => kept.set(key, value),
  },
}));
vi.mock("@/store", () => ({ useUserStore: () => user }));
vi.mock("@/platform/overlays", () => ({ showToast, showModal }));
vi.mock("@/platform/phone", () => ({ phone: { payment: { pay } } }));
vi.mock("@/platform/pages", () => ({
  isOnTop,
  redirect,
  moveAfter: async (_page: object, _ms: number, move: () => void) => move(),
  onShow: vi.fn(),
  usePage: () => page,
}));

const huaBei = [3, 6].map((stage) => ({ stage, price: 1, serviceCharge: 0, isGood: false }));

const params = { code: 200, data: { id: "once" } };
const unpaid = { code: 200, data: { orderStatus: 1 } };
const isPaid = { code: 200, data: { orderStatus: 2 } };
const lost = { code: 500 };
const lateLastNight = "2026-05-01 23:50:00";
/** What the server answers next, in turn. */
const answer = (...replies: object[]) => {
  for (const reply of replies) $http.mockResolvedValueOnce(reply);
};

async function openSheet(order: { money: number; huaBei: typeof huaBei | null }) {
  const sheet = mount(PopupPayment, {
    props: { orderId: "7", ...order },
    attachTo: document.body,
  });
  await sheet.setProps({ show: true });
  const tap = (text: string) =>
    sheet
      .findAll("button, label")
      .find((part) => part.text().includes(text))
      ?.trigger("click");
  const payAfter = async (taps = 1) => {
    for (let count = 0; count < taps; count++) await tap("立即支付");
    await vi.advanceTimersByTimeAsync(500);
  };
  return { sheet, tap, payAfter };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.resetAllMocks();
  kept.clear();
  page.isRestored = false;
  user.userInfo.id = "1";
  $http.mockResolvedValue(params);
  isOnTop.mockReturnValue(true);
});

test("a burst of taps pays once, and the page hears of it", async () => {
  const { sheet, payAfter } = await openSheet({ money: 99, huaBei: null });
  await payAfter(3);
  expect($http.mock.calls).toEqual([
    ["wxPay", { orderId: "7", payMode: "WX_APP", stages: null }, true],
  ]);
  expect(pay.mock.calls).toEqual([["wxpay", { id: "once" }]]);
  expect(sheet.emitted("paySuccess")).toEqual([["wxpay"]]);
});

test("a chosen plan is paid, kept for the next time, and dropped where it isn't offered", async () => {
  const { sheet, tap, payAfter } = await openSheet({ money: 500, huaBei });
  const sent = () => $http.mock.lastCall?.slice(0, 2);
  const byPlan = ["aliPay", { orderId: "7", payMode: "ALIPAY_APP", stages: 6 }];

  await tap("分6期");
  await payAfter();
  expect(sent()).toEqual(byPlan);
  expect(pay.mock.lastCall?.[0]).toBe("alipay");

  await sheet.setProps({ show: false });
  await sheet.setProps({ show: true, huaBei: [...huaBei] });
  await payAfter();
  expect(sent()).toEqual(byPlan);

  await sheet.setProps({ money: 499.99 });
  expect(sheet.text()).not.toContain("花呗分期");
  await payAfter();
  expect(sent()).toEqual(["wxPay", { orderId: "7", payMode: "WX_APP", stages: null }]);
});

test("choosing a plan again, or another way, leaves it", async () => {
  const { sheet, tap } = await openSheet({ money: 500, huaBei });
  const marked = () => sheet.findAll("input").map((radio) => radio.element.checked);
  await tap("分6期");
  expect(marked()).toEqual([false, false]);
  await tap("分6期");
  expect(marked()).toEqual([true, false]);
  await tap("分3期");
  await tap("支付宝支付");
  expect(marked()).toEqual([false, true]);
  expect(sheet.find("[aria-pressed=true]").exists()).toBe(false);
});

test("a refused or cancelled payment leaves the sheet open for another try", async () => {
  const { sheet, payAfter } = await openSheet({ money: 99, huaBei: null });
  answer({ code: 501, data: "库存不足" }, unpaid);
  await payAfter();
  expect(showToast).toHaveBeenLastCalledWith("库存不足");
  expect(pay).not.toHaveBeenCalled();

  pay.mockRejectedValueOnce(new Error("cancelled"));
  answer(unpaid, params, unpaid);
  await payAfter();
  expect(showToast).toHaveBeenLastCalledWith({ title: "支付失败" });
  expect(sheet.emitted()).toEqual({});

  answer(unpaid, params);
  await payAfter();
  expect(sheet.emitted("paySuccess")).toHaveLength(1);
});

test("an order that turns out to be paid leads on", async () => {
  const { sheet, payAfter } = await openSheet({ money: 99, huaBei: null });
  answer({ code: 501, data: "订单已支付" }, isPaid);
  await payAfter();
  expect(pay).not.toHaveBeenCalled();
  expect(sheet.emitted("paySuccess")).toHaveLength(1);

  answer(params, isPaid);
  pay.mockRejectedValueOnce(new Error("no answer"));
  await payAfter();
  expect(sheet.emitted("paySuccess")).toHaveLength(2);
});

test("while a payment may have been taken, no other order is paid", async () => {
  const { sheet, payAfter } = await openSheet({ money: 99, huaBei: null });
  pay.mockRejectedValueOnce(new Error("no answer"));
  answer(params, lost);
  await payAfter();

  await sheet.setProps({ orderId: "8" });
  answer(lost);
  await payAfter();
  answer(isPaid);
  await payAfter();
  expect(pay).toHaveBeenCalledOnce();
  expect(sheet.emitted("paySuccess")).toBeUndefined();
  expect(redirect.mock.calls).toEqual([["/pages/home/pay-success/pay-success?orderId=7"]]);

  answer(params);
  await payAfter();
  expect(sheet.emitted("paySuccess")).toHaveLength(1);
});

test("a sheet that opens after the phone had closed the app finds the payment", async () => {
  kept.set("paying", { 1: { orderId: "7", since: lateLastNight } });
  page.isRestored = true;
  answer(isPaid);
  mount(PopupPayment);
  await vi.advanceTimersByTimeAsync(0);
  expect(redirect).toHaveBeenCalledOnce();
  expect(kept.get("paying")).toEqual({});
});

test("a payment from elsewhere leads nobody away, and is told before another one", async () => {
  kept.set("paying", { 1: { orderId: "6", since: lateLastNight } });
  const { sheet, payAfter } = await openSheet({ money: 99, huaBei: null });
  expect($http).not.toHaveBeenCalled();

  answer(isPaid, params);
  showModal.mockResolvedValueOnce(false);
  await payAfter();
  expect(showModal).toHaveBeenCalledOnce();
  expect(redirect).not.toHaveBeenCalled();
  expect(sheet.emitted("paySuccess")).toHaveLength(1);
});

test("whoever else pays on the phone doesn't end the watch over a payment", async () => {
  const paying = { 1: { orderId: "6", since: lateLastNight } };
  kept.set("paying", paying);
  user.userInfo.id = "2";
  const { payAfter } = await openSheet({ money: 99, huaBei: null });
  await payAfter();
  expect(pay).toHaveBeenCalledOnce();
  expect(kept.get("paying")).toEqual(paying);
});

test("an order of another day is in no payment's way", async () => {
  kept.set("paying", { 1: { orderId: "6", since: "2026-05-01 07:59:00" } });
  const { payAfter } = await openSheet({ money: 99, huaBei: null });
  await payAfter();
  expect($http.mock.calls).toMatchObject([["wxPay", { orderId: "7" }, true]]);
});

test("a page that was left while the order was asked for opens no payment", async () => {
  const { payAfter } = await openSheet({ money: 99, huaBei: null });
  $http.mockImplementationOnce(async () => {
    isOnTop.mockReturnValue(false);
    return params;
  });
  await payAfter();
  expect($http).toHaveBeenCalledOnce();
  expect(pay).not.toHaveBeenCalled();
});

test("closing the sheet takes back a tap that hasn't been sent", async () => {
  const { sheet, tap } = await openSheet({ money: 99, huaBei: null });
  await tap("立即支付");
  await sheet.get("[aria-label=关闭]").trigger("click");
  await vi.advanceTimersByTimeAsync(500);
  expect(sheet.emitted("update:show")).toEqual([[false]]);
  expect($http).not.toHaveBeenCalled();
});
