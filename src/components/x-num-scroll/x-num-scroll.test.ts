import { mount } from "@vue/test-utils";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { rulerKinds, rulerValues } from "./rulerKinds";
import XNumScroll from "./x-num-scroll.vue";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  { kind: "question", min: 30, max: 40, unit: 1, last: 39, count: 10 },
  { kind: "minutes", min: 0, max: 205, unit: 5, last: 200, count: 41 },
  { kind: "bmi", min: 100, max: 300, unit: 1, last: 300, count: 201 },
] as const)("$kind offers $count values up to $last", ({ kind, min, max, unit, last, count }) => {
  const values = rulerValues(rulerKinds[kind], min, max, unit);
  expect([values[0], values.at(-1), values.length]).toEqual([min, last, count]);
});

test("a start value that isn't on the ruler counts until the user moves it", async () => {
  const props = { kind: "question", min: 30, max: 40, defaultNum: 40 } as const;
  const ruler = mount(XNumScroll, { props });
  const reports = () => ruler.emitted("getScrollNum")?.flat();
  await vi.runAllTimersAsync();
  expect(reports()).toEqual([40]);
  await ruler.get("[role=slider]").trigger("keydown", { key: "ArrowRight" });
  await vi.runAllTimersAsync();
  expect(reports()?.at(-1)).toBe(31);
});
