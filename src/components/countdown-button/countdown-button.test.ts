/*
 * Mounts the button under fake timers and checks that a sending starts the wait only when it is
 * accepted, and that the wait follows the clock.
 */
import { flushPromises, mount } from "@vue/test-utils";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import CountdownButton from "./countdown-button.vue";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test("a sent code has to be waited for before the next", async () => {
  // The first sending answers false and must start no wait; the later ones answer true.
  const send = vi.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
  const button = mount(CountdownButton, { props: { send, firstText: "获取验证码" } });
  const tap = async () => {
    await button.trigger("click");
    await flushPromises();
  };

  await tap();
  expect(button.text()).toBe("获取验证码"); // refused: the user may ask again
  await tap();
  expect(button.text()).toBe("重新获取60s");
  await vi.advanceTimersByTimeAsync(1000);
  expect(button.text()).toBe("重新获取59s");
  await tap();
  expect(send).toHaveBeenCalledTimes(2);

  // One second has passed already, so 59 more complete the 60.
  await vi.advanceTimersByTimeAsync(59_000);
  expect(button.text()).toBe("重新获取");
  await tap();
  expect(send).toHaveBeenCalledTimes(3);
});

test("the wait goes on while the phone sleeps", async () => {
  const button = mount(CountdownButton, { props: { send: vi.fn(), isSent: true } });
  // The clock jumps 40 s without a timer firing, so the next tick has to read 60 - 41 = 19.
  vi.setSystemTime(Date.now() + 40_000);
  await vi.advanceTimersByTimeAsync(1000);
  expect(button.text()).toBe("重新获取19s");
});
