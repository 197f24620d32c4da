/*
 * Checks on a fake clock how long messages stay in the list, and that the id from `show` closes
 * the right one.
 */
import { mount } from "@vue/test-utils";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import QuickMessages from "./quick-message.vue";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test("messages stack up and leave when their time has come; one without a time is closed", async () => {
  const messages = mount(QuickMessages);
  const { show, close } = messages.vm;
  const after = async (ms: number) => {
    await vi.advanceTimersByTimeAsync(ms);
    return messages.findAll("li").map((message) => message.text());
  };
  show({ msg: "短" });
  const id = show({ msg: "留", time: false });
  show({ msg: "长", time: 2000, type: "warning", direction: "center" });
  expect(await after(1400)).toEqual(["短", "留", "长"]);
  // At 1600 ms the message without a `time` of its own has gone; the one with 2000 is still there,
  // and has left by 2600.
  expect(await after(200)).toEqual(["留", "长"]);
  expect(await after(1000)).toEqual(["留"]);
  close(id);
  expect(await after(0)).toEqual([]);
});
