import { afterEach, expect, test, vi } from "vitest";
import { timeBetween } from "./timeBetween";

afterEach(() => void vi.unstubAllEnvs());

test.each([
  ["Europe/Berlin", "2027-03-28 01:58:00", "2027-03-28 03:02:00", "minute", 64],
  ["Africa/Cairo", "2027-04-30", "2027-05-04", "day", 4],
] as const)("a clock change in %s adds and takes nothing", (zone, from, to, unit, length) => {
  vi.stubEnv("TZ", zone);
  expect(timeBetween(from, to, unit)).toBe(length);
});
