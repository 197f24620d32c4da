import { expect, test } from "vitest";
import { dayOf, firstDayOf, noDates, withStart } from "./dateFields";

test("another start resets the end, the same one keeps it", () => {
  const start = withStart(noDates, "2026-03-01");
  expect(start).toEqual({ start: "2026-03-01", end: "", isEndOpen: true });
  const both = { ...start, end: "2026-03-09" };
  expect(withStart(both, "2026-03-01")).toEqual(both);
  expect(withStart(both, "2026-03-02").end).toBe("");
});

test("the end begins at the start, until that is cleared", () => {
  const chosen = { start: "2026-03-01", end: "2026-03-09", isEndOpen: true };
  expect(firstDayOf("end", chosen)).toBe("2026-03-01");
  expect(firstDayOf("end", { ...chosen, start: "" })).toBeUndefined();
});

test.each([
  ["2021-03-07 08:15:00", "2021-03-07"],
  ["2021-03-07", "2021-03-07"],
  ["", "错误时间"],
  [null, "错误时间"],
])("the time %j is shown as %s", (time, day) => {
  expect(dayOf(time)).toBe(day);
});
