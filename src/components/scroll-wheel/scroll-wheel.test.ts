/*
 * Presses arrow keys on a wheel of four items and checks the place reached after each, with and
 * without wrapping.
 */
import { mount } from "@vue/test-utils";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import ScrollWheel from "./scroll-wheel.vue";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  [true, [3, 0, 1, 0, 3]],
  [false, [0, 1, 2, 1, 0]],
])("a wheel that wraps (%s) goes on past its ends", async (wraps, places) => {
  const wheel = mount(ScrollWheel, {
    props: {
      items: ["a", "b", "c", "d"],
      label: "字母",
      modelValue: 0,
      wraps,
      "onUpdate:modelValue": (modelValue: number) => wheel.setProps({ modelValue }),
    },
  });
  const reached = [];
  for (const key of ["ArrowUp", "ArrowDown", "ArrowDown", "ArrowUp", "ArrowUp"]) {
    await wheel.get("[role=slider]").trigger("keydown", { key });
    // Each move has to end before the next key. From 0, the first ArrowUp gives 3 on a wrapping
    // wheel and stays at 0 on the other.
    await vi.runAllTimersAsync();
    reached.push(wheel.props("modelValue"));
  }
  expect(reached).toEqual(places);
});
