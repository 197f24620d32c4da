/*
 * Checks the resting rule by itself, then through a mounted ruler, whose "scroll" events are read
 * after its timers have run out.
 */
import { mount } from "@vue/test-utils";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import ScrollChoose from "./ScrollChoose.vue";
import { restingTenth } from "./tenths";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test("tenths rest on whole numbers and halves, below 1 on each", () => {
  // Up to 10 tenths stay put. Above, 653 falls to 650, 654 goes to 655 and 658 rises to 660.
  const stops = [5, 10, 12, 13, 14, 650, 653, 654, 657, 658];
  expect(stops.map(restingTenth)).toEqual([5, 10, 10, 10, 15, 650, 650, 655, 655, 660]);
});

// With `radix`, 168 is read as tenths: it rests at 170, reported as 17, and one key press adds a
// half.
test.each([
  { radix: false, reports: [168, 169], start: 168 },
  { radix: true, reports: [17, 17.5], start: 17 },
])(
  "reports its start and where it comes to rest, radix $radix",
  async ({ radix, reports, start }) => {
    const props = { scrollStart: 110, scrollEnd: 250, scrollLeft: 168, radix };
    const ruler = mount(ScrollChoose, { props });
    const values = () => ruler.emitted("scroll")?.flat();
    expect(values()).toEqual([start]);
    await ruler.get("[role=slider]").trigger("keydown", { key: "ArrowRight" });
    await vi.runAllTimersAsync();
    // Repeated reports are dropped; only the distinct values and their order matter.
    expect([...new Set(values())]).toEqual(reports);
  },
);
