/*
 * Checks the order of the hours for a night and what the picker shows and emits when its props
 * change or a wheel is turned. The clock is fake, so that a wheel's move can be run to its end.
 */
import { mount } from "@vue/test-utils";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import TimePicker from "./time-picker.vue";
import { hoursOfNight } from "./timeWheels";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// From 14:00, the ten hours 14 to 23 follow 00 to 11 when `end` is 0, which makes 22.
test.each([
  { end: 0, earliest: "00:00", ends: ["12", "11"], count: 24 },
  { end: 0, earliest: "14:00", ends: ["00", "23"], count: 22 },
  { end: 1, earliest: "23:30", ends: ["23", "11"], count: 13 },
  { end: 1, earliest: "01:00", ends: ["01", "23"], count: 23 },
] as const)("end $end of a night from $earliest", ({ end, earliest, ends, count }) => {
  const hours = hoursOfNight(end, earliest);
  expect([[hours[0], hours.at(-1)], hours.length]).toEqual([ends, count]);
});

test("what the wheels show is what the page was told, also when the bedtime moves", async () => {
  const props = {
    kind: "sleep",
    pickerType: 1,
    minTimeStr: "01:00",
    defaultTimeStr: "13:05",
  } as const;
  const picker = mount(TimePicker, { props });
  const shown = () => picker.get("[aria-label=时]").attributes("aria-valuetext");
  const told = () => picker.emitted<[string]>("currentHour")?.at(-1)?.[0];
  expect([shown(), told()]).toEqual(["13时", undefined]);

  await picker.setProps({ minTimeStr: "02:00" });
  expect([shown(), told()]).toEqual(["13时", "13"]);
  // From 23:00 the wheel holds 23 and 00 to 11. As 13 isn't on it, the first place is shown and
  // told; once 13 is back, it is chosen again, although 23 is there too.
  await picker.setProps({ minTimeStr: "23:00" });
  expect([shown(), told()]).toEqual(["23时", "23"]);
  await picker.setProps({ minTimeStr: "00:30" });
  expect([shown(), told()]).toEqual(["13时", "13"]);
});

test("the full hour stands at both ends of a meal's minutes", async () => {
  const picker = mount(TimePicker, {
    props: { kind: "meal", defaultHour: "07", defaultMin: "15" },
  });
  const minutes = picker.get("[aria-label=分]");
  // 15 isn't among the tens, so the wheel starts at its first place.
  expect(minutes.attributes("aria-valuetext")).toBe("00分");
  await minutes.trigger("keydown", { key: "End" });
  await vi.runAllTimersAsync();
  expect(picker.emitted("currentMinute")?.at(-1)).toEqual(["00"]);
  // The wheel passes 30 on its way to the last place, and tells the page so.
  expect(picker.emitted("currentMinute")).toContainEqual(["30"]);
  expect(picker.emitted("currentHour")).toBeUndefined();
});
