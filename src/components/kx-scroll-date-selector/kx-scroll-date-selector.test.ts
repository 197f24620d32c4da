/*
 * Drives the date wheels by keyboard and reads the date that the confirm button emits. The clock
 * is fixed on a leap day, which makes the defaults and the shortening of months predictable.
 */
import { mount } from "@vue/test-utils";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import DateSelector from "./kx-scroll-date-selector.vue";

// Months count from 0 here, so this is 29 February 2028.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2028, 1, 29) }));
afterEach(() => void vi.useRealTimers());

function open(props: InstanceType<typeof DateSelector>["$props"]) {
  const selector = mount(DateSelector, { props });
  return {
    async press(wheel: "年" | "月" | "日", ...keys: string[]) {
      for (const key of keys) {
        await selector.get(`[role=slider][aria-label=${wheel}]`).trigger("keydown", { key });
        // Gives the wheel time to settle before the next key or the confirmation.
        await vi.advanceTimersByTimeAsync(1000);
      }
    },
    async confirmed() {
      // The second button confirms; the latest emitted date counts, since a test may confirm
      // several times.
      await selector.findAll("button")[1]?.trigger("click");
      return selector.emitted<[string]>("btnConfirm")?.at(-1)?.[0];
    },
  };
}

// `limitMaxCount` is taken off the current year: 2028 - 4 = 2024 has a 29 February too, while 2028
// - 7 = 2021 ends the month at 28.
test.each([
  { what: "the given date", props: { initDateStr: "2023-05-07" }, date: "2023-05-07" },
  { what: "today's day in the last year", props: { limitMaxCount: 4 }, date: "2024-02-29" },
  { what: "the last day of a shorter month", props: { limitMaxCount: 7 }, date: "2021-02-28" },
  {
    what: "the first year for one that isn't on offer",
    props: { initDateStr: "1999-03-04" },
    date: "2000-03-04",
  },
])("starts at $what", async ({ props, date }) => {
  expect(await open(props).confirmed()).toBe(date);
});

// The day chosen first, 31, is kept as the wish while shorter months cut it to 30, 29 and 28. Were
// the cut day kept instead, January would end up at 28.
test("the day follows the length of the month, and comes back with a longer one", async () => {
  const { press, confirmed } = open({ initDateStr: "2024-03-31" });
  await press("月", "ArrowDown");
  expect(await confirmed()).toBe("2024-04-30");
  await press("月", "ArrowUp", "ArrowUp");
  expect(await confirmed()).toBe("2024-02-29");
  await press("年", "ArrowUp");
  expect(await confirmed()).toBe("2023-02-28");
  await press("月", "ArrowUp");
  expect(await confirmed()).toBe("2023-01-31");
});

test("the last year on offer is the end of its wheel", async () => {
  const { press, confirmed } = open({ startYear: 1900, limitMaxCount: 7 });
  // End lands on 2028 - 7 = 2021, and the arrow after it must not lead further.
  await press("年", "End", "ArrowDown");
  expect(await confirmed()).toBe("2021-02-28");
  await press("年", "Home");
  expect(await confirmed()).toBe("1900-02-28");
});

test("nothing before the first day or after the last one is on offer", async () => {
  const { press, confirmed } = open({
    initDateStr: "2026-06-15",
    firstDay: "2025-11-20",
    lastDay: "2028-02-29",
  });
  // In 2025 only November and December are on offer, so June becomes November, and the 15th
  // becomes the 20th, the first day there.
  await press("年", "Home");
  expect(await confirmed()).toBe("2025-11-20");
  // December has all its days, so the wished 15th is back.
  await press("月", "End");
  expect(await confirmed()).toBe("2025-12-15");
  // 2028 stops at February, which pulls December back to it; the 15th still fits before the 29th.
  await press("年", "End", "ArrowDown");
  expect(await confirmed()).toBe("2028-02-15");
  await press("日", "End");
  expect(await confirmed()).toBe("2028-02-29");
});
