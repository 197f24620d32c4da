import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { hideLoading, maskPage, showLoading, showToast, slot } from "./slot";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test("a toast ends a sign of loading, but leaves the mask of a request where it is", () => {
  const seen = () => slot.value && [slot.value.title, slot.value.mask];
  showLoading({ title: "保存中" });
  void showToast({ title: "已保存" });
  expect(seen()).toEqual(["已保存", false]);
  vi.runAllTimers();
  expect(seen()).toBeUndefined();

  showLoading({ mask: true, outlivesToasts: true });
  void showToast({ title: "没有网络" });
  expect(seen()).toEqual(["没有网络", true]);
  vi.runAllTimers();
  expect(seen()).toEqual(["", true]);
  void showToast({ title: "订单已支付" });
  hideLoading();
  expect(seen()).toEqual(["订单已支付", false]);
});

test("a page stays masked until the last of its requests has ended", () => {
  const ends = [maskPage(), maskPage()];
  void showToast({ title: "没有网络" });
  vi.runAllTimers();
  ends[0]?.();
  hideLoading();
  expect(slot.value).toEqual({ title: "", icon: "loading", mask: true });
  ends[1]?.();
  expect(slot.value).toBeUndefined();
});
