/*
 * Checks the grid of a month and the step between months.
 */
import { expect, test } from "vitest";
import { monthDays, shiftMonth } from "./monthDays";

// The blanks equal the weekday of the 1st, from 0 for Sunday to 6 for Saturday. 2100 is no leap
// year, though 4 divides it.
test.each([
  ["2026-02", 0, 28],
  ["2024-02", 4, 29],
  ["2100-02", 1, 28],
  ["2026-08", 6, 31],
])("%s begins after %i empty cells and has %i days", (month, blanks, length) => {
  const grid = monthDays(month);
  expect(grid).toMatchObject({ blanks, days: { length } });
  expect([grid.days[0], grid.days.at(-1)]).toEqual([`${month}-01`, `${month}-${length}`]);
});

test("months go on over the turn of the year", () => {
  expect([shiftMonth("2026-01", -1), shiftMonth("2026-12", 1)]).toEqual(["2025-12", "2027-01"]);
});
