import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { followServerClock } from "@/api/serverClock";
import * as formats from "./formats";

beforeEach(() => {
  vi.useFakeTimers();
  vi.setSystemTime(new Date(2027, 2, 2, 9, 5, 7));
  followServerClock("2027-03-02 09:05:07");
});
afterEach(() => vi.useRealTimers());

test("days and times around now", () => {
  expect(formats.fun_date(0)).toBe("2027-3-2");
  expect(formats.fun_date(-6)).toBe("2027-2-24");
  expect(formats.formatTime(true)).toBe("2027-03-02");
  expect(formats.formatTime()).toBe("2027-03-02 09:05:07");
});

test("abroad, today is the server's day", () => {
  followServerClock("2027-03-03 00:10:00");
  expect([0, 1].map(formats.serverDay)).toEqual(["2027-03-03", "2027-03-04"]);
  expect(formats.formatTimeTodayOrBefore("2027-03-02 23:50:00")).toBe("2027-03-02");
});

test.each([
  ["2027-03-01 23:59:59", "2027-03-01"],
  ["2027-03-02 00:00:00", "00:00"],
  ["2027-03-03 08:30:00", "08:30"],
  ["刚刚", "刚刚"],
  [null, ""],
])("the time %s reads %s", (time, text) => {
  expect(formats.formatTimeTodayOrBefore(time)).toBe(text);
});

test("numbers, bytes and rare characters", () => {
  expect([7, 12, -5].map(formats.formatNumber)).toEqual(["07", "12", "-5"]);
  expect(formats.getVideoTime(3725)).toBe("62:05");
  expect([null, 10000, 10001, 12346].map(formats.countFormat)).toEqual([
    "0",
    "10000",
    "1.00w",
    "1.23w",
  ]);
  expect(formats.ab2hex(Uint8Array.of(1, 171).buffer, ":")).toBe("01:ab");
  expect(formats.utf16toEntities("好😀")).toBe("好&#128512;");
});

test("a menu opens towards the middle of the window", () => {
  const size = { width: 400, height: 800 };
  expect(formats.getPositionSty({ clientX: 100, clientY: 100 }, size)).toBe("top:115px;left:100px");
  expect(formats.getPositionSty({ clientX: 300, clientY: 700 }, size)).toBe(
    "bottom:100px;right:95px",
  );
});
