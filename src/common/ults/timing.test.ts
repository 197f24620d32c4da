/*
 * Checks on a fake clock how calls from different callers affect each other through the timers
 * that `throttle` and `debounce` keep for the whole module.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { debounce, throttle } from "./timing";

const { showToast } = vi.hoisted(() => ({ showToast: vi.fn() }));
vi.mock("./toast", () => ({ showToast }));

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

test("throttled calls anywhere share one window", () => {
  const run = vi.fn();
  throttle(run);
  vi.advanceTimersByTime(300);
  // Only 300 of the 500 ms have passed, so this call is refused with the standard text.
  throttle(run);
  throttle(run, null);
  throttle(run, "请稍候");
  expect(run).toHaveBeenCalledOnce();
  expect(showToast.mock.calls).toEqual([["操作过于频繁"], ["请稍候"]]);
  // 600 ms after the first run the window is over: refused calls didn't lengthen it.
  vi.advanceTimersByTime(300);
  throttle(run);
  expect(run).toHaveBeenCalledTimes(2);
});

test("the last debounced call wins", () => {
  const first = vi.fn();
  const second = vi.fn();
  debounce(first);
  vi.advanceTimersByTime(300);
  debounce(second);
  // The 500 ms count from the second call.
  vi.advanceTimersByTime(499);
  expect(second).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(second).toHaveBeenCalledOnce();
  expect(first).not.toHaveBeenCalled();
});
