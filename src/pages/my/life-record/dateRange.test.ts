import { expect, test } from "vitest";
import { selectDate } from "./dateRange";

test.each([
  ["", "2023-03-10", "selectStartDate", "2023-03-12", ["2023-03-12", ""]],
  ["", "2023-03-10", "selectStartDate", "2023-03-10", ["2023-03-10", "2023-03-10"]],
  ["2023-03-10", "", "selectEndDate", "2023-03-01", ["", "2023-03-01"]],
  ["2023-03-10", "", "selectEndDate", "2023-03-11", ["2023-03-10", "2023-03-11"]],
] as const)("%s to %s with the %s %s", (selectStartDate, selectEndDate, end, date, range) => {
  const { selectStartDate: first, selectEndDate: last } = selectDate(
    { selectStartDate, selectEndDate },
    end,
    date,
  );
  expect([first, last]).toEqual(range);
});
