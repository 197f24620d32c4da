import { mount } from "@vue/test-utils";
import { beforeEach, expect, test, vi } from "vitest";
import PopupPayment from "./popup-payment.vue";

const { $http, pay, showToast, isOnTop } = vi.hoisted(() => ({
  isOnTop: vi.fn(),
  $http: vi.fn(),
  pay: vi.fn(),
  showToast: vi.fn(),
}));
vi.mock("@/api", () => ({
  $http,
  $baseUrl: { wxPay: "wxPay", aliPay: "aliPay" },
  silent: (endpoint: unknown) => endpoint,
  answered: (request: unknown) => request,
  messageOf: String,
}));
vi.mock("@/common/ults", () => ({ $utils: { showToast } }));
vi.mock("@/store", () => ({ ownStorage: { write: vi.fn(), remove: vi.fn() } }));
vi.mock("@/platform/overlays", () => ({ showToast }));
vi.mock("@/platform/phone", () => ({ phone: { payment: { pay } } }));
vi.mock("@/platform/pages", () => ({ isOnTop, onShow: vi.fn(), usePage: () => ({}) }));

const huaBei = [3, 6].map((stage) => ({ stage, price: 1, serviceCharge: 0, isGood: false }));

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
  $http.mockResolvedValue({ code: 200, data: { id: "once" } });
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
  $http.mockResolvedValueOnce({ code: 501, data: "库存不足" });
  await payAfter();
  expect(showToast).toHaveBeenLastCalledWith("库存不足");
  expect(pay).not.toHaveBeenCalled();

  pay.mockRejectedValueOnce(new Error("cancelled"));
  await payAfter();
  expect(showToast).toHaveBeenLastCalledWith({ title: "支付失败" });
  expect(sheet.emitted()).toEqual({});

  await payAfter();
  expect(sheet.emitted("paySuccess")).toHaveLength(1);
});

test("an order that turns out to be paid leads on", async () => {
  const { sheet, payAfter } = await openSheet({ money: 99, huaBei: null });
  $http.mockResolvedValueOnce({ code: 501, data: "订单已支付" });
  $http.mockResolvedValueOnce({ code: 200, data: { orderStatus: 2 } });
  await payAfter();
  expect(pay).not.toHaveBeenCalled();
  expect(sheet.emitted("paySuccess")).toHaveLength(1);

  $http.mockResolvedValueOnce({ code: 200, data: { id: "once" } });
  $http.mockResolvedValueOnce({ code: 200, data: { orderStatus: 2 } });
  pay.mockRejectedValueOnce(new Error("no answer"));
  await payAfter();
  expect(sheet.emitted("paySuccess")).toHaveLength(2);
});

test("a page that was left while the order was asked for opens no payment", async () => {
  const { payAfter } = await openSheet({ money: 99, huaBei: null });
  isOnTop.mockReturnValue(false);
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
