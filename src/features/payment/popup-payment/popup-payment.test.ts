import { mount } from "@vue/test-utils";
import { beforeEach, expect, test, vi } from "vitest";
import PopupPayment from "./popup-payment.vue";

const { pay, findPaid, showToast, redirect } = vi.hoisted(() => ({
  pay: vi.fn(),
  findPaid: vi.fn(),
  showToast: vi.fn(),
  redirect: vi.fn(),
}));
vi.mock("@/features/payment/payments", () => ({ createPayments: () => ({ pay, findPaid }) }));
vi.mock("@/features/payment/underWay", () => ({ end: vi.fn() }));
vi.mock("@/common/ults", () => ({ $utils: { showToast } }));
vi.mock("@/platform/phone", () => ({ phone: { payment: {} } }));
vi.mock("@/platform/pages", () => ({
  isOnTop: () => true,
  redirect,
  moveAfter: async (_page: object, _ms: number, move: () => void) => move(),
  onShow: vi.fn(),
  usePage: () => ({ isInSight: true, isRestored: false }),
}));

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
  pay.mockResolvedValue("7");
});

test("a burst of taps pays once, and the page hears of it", async () => {
  const { sheet, payAfter } = await openSheet({ money: 99, huaBei: null });
  await payAfter(3);
  expect(pay.mock.calls).toEqual([[{ orderId: "7", provider: "wxpay", stages: null }]]);
  expect(sheet.emitted("paySuccess")).toEqual([["wxpay"]]);
});

test("a chosen plan is paid, kept for the next time, and dropped where it isn't offered", async () => {
  const { sheet, tap, payAfter } = await openSheet({ money: 500, huaBei });
  const byPlan = { orderId: "7", provider: "alipay", stages: 6 };

  await tap("分6期");
  await payAfter();
  expect(pay).toHaveBeenLastCalledWith(byPlan);

  await sheet.setProps({ show: false });
  await sheet.setProps({ show: true, huaBei: [...huaBei] });
  await payAfter();
  expect(pay).toHaveBeenLastCalledWith(byPlan);

  await sheet.setProps({ money: 499.99 });
  expect(sheet.text()).not.toContain("花呗分期");
  await payAfter();
  expect(pay).toHaveBeenLastCalledWith({ orderId: "7", provider: "wxpay", stages: null });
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

test("a payment that fails leaves the sheet open, and leads on if it was taken after all", async () => {
  const { sheet, payAfter } = await openSheet({ money: 99, huaBei: null });
  pay.mockResolvedValue(undefined);
  await payAfter();
  expect(sheet.emitted()).toEqual({});

  findPaid.mockResolvedValue("7");
  await payAfter();
  expect(sheet.emitted("paySuccess")).toHaveLength(1);

  findPaid.mockResolvedValue("6");
  await payAfter();
  expect(sheet.emitted("paySuccess")).toHaveLength(1);
  expect(redirect.mock.calls).toEqual([["/pages/home/pay-success/pay-success?orderId=6"]]);
});

test("closing the sheet takes back a tap that hasn't been sent", async () => {
  const { sheet, tap } = await openSheet({ money: 99, huaBei: null });
  await tap("立即支付");
  await sheet.get("[aria-label=关闭]").trigger("click");
  await vi.advanceTimersByTimeAsync(500);
  expect(sheet.emitted("update:show")).toEqual([[false]]);
  expect(pay).not.toHaveBeenCalled();
});
