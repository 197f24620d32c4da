import { afterEach, expect, test, vi } from "vitest";
import { followServerClock, isSince, serverTime, timeBetween, withoutZone } from "./serverClock";

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

test.each([
  ["2027-03-01 08:05:09", true],
  ["2027-03-01 08:05:08", false],
  ["2027/03/01 08:05:10", true],
  ["2027-03-01T08:05:08", false],
  ["2027-03-01 08:05", true],
  ["2027-03-01 08:04", false],
  ["", false],
  [null, false],
])("a record of %s is since 08:05:09: %s", (time, expected) => {
  expect(isSince(time, "2027-03-01 08:05:09")).toBe(expected);
});

test.each([
  ["Europe/Berlin", "2027-03-28 01:58:00", "2027-03-28 03:02:00", "minute", 64],
  ["Africa/Cairo", "2027-04-30", "2027-05-04", "day", 4],
] as const)("a clock change in %s adds and takes nothing", (zone, from, to, unit, length) => {
  vi.stubEnv("TZ", zone);
  expect(timeBetween(from, to, unit)).toBe(length);
});

test("a server may write its times with its zone, without one, or in UTC", () => {
  vi.useFakeTimers({ now: Date.UTC(2027, 2, 1, 16, 9, 57) });
  followServerClock("2027-03-02 00:09:57");
  for (const returnTime of [
    "2027-03-02 00:10:00",
    "2027-03-02T00:10:00+08:00",
    "2027-03-02T00:10:00.000+0800",
    "2027-03-01T16:10:00.000Z",
  ]) {
    followServerClock(withoutZone(returnTime));
    expect(serverTime()).toBe("2027-03-02 00:10:00");
  }
  expect(withoutZone("2027-03-01T16:10Z")).toBe("2027-03-02 00:10");
  expect(withoutZone("2027-03-01")).toBe("2027-03-01");
});
