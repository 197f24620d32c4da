import { expect, test } from "vitest";
import { withDay, type SearchedDays } from "./searchedDays";

test.each<[SearchedDays, keyof SearchedDays, string, string[]]>([
  [{ start: "", end: "2026-03-05" }, "start", "2026-03-06", ["2026-03-06", ""]],
  [{ start: "2026-03-06", end: "" }, "end", "2026-03-05", ["", "2026-03-05"]],
  [{ start: "2026-03-06", end: "" }, "end", "2026-03-06", ["2026-03-06", "2026-03-06"]],
  [{ start: "2026-03-06", end: "2026-12-01" }, "end", "2026-10-01", ["2026-03-06", "2026-10-01"]],
])("from %o, its %s at %s gives %j", (range, end, day, [start, last]) => {
  expect(withDay(range, end, day)).toEqual({ start, end: last });
});
