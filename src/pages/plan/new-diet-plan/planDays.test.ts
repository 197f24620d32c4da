import { expect, test } from "vitest";
import { dayOfQuery, dayText, isPlanDay } from "./planDays";

const today = "2027-01-01";

test.each([
  ["2026-12-28", "2026-12-29 23:50:00", false],
  ["2026-12-29", "2026-12-29 23:50:00", true],
  ["2027-01-02", "2026-12-29 23:50:00", true],
  ["2027-01-03", "2026-12-29 23:50:00", false],
  ["2026-12-31", undefined, false],
  ["2027-01-01", undefined, true],
])("on New Year %s has a plan for an account of %s: %s", (day, createTime, isOne) => {
  expect(isPlanDay(day, { today, createTime })).toBe(isOne);
});

test("a day of another year is written with it", () => {
  expect(["2027-03-05", "2026-12-31"].map((day) => dayText(day, today))).toEqual([
    "03月05日",
    "2026年12月31日",
  ]);
});

test.each([
  [{ selectDate: "2026-11-02", index: "0" }, "2026-11-02"],
  [{ index: "0" }, "2026-12-31"],
  [{ index: "2" }, "2027-01-02"],
  [{ index: "x" }, "2027-01-01"],
  [{}, "2027-01-01"],
])("a link with %o opens %s", (query, day) => {
  expect(dayOfQuery(query, today)).toBe(day);
});
