import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { recordDate } from "./recordDate";

beforeEach(() => vi.useFakeTimers({ now: new Date("2027-03-01 12:00"), toFake: ["Date"] }));
afterEach(() => vi.useRealTimers());

test.each([
  [{ index: "0", date: "2027-01-01" }, "2027-02-28"],
  [{ index: "" }, "2027-02-28"],
  [{ index: "1" }, "2027-03-01"],
  [{ index: "2", date: "2027-01-01" }, "2027-01-01"],
  [{}, "2027-03-01"],
])("with %o the record is of %s", (query, date) => {
  expect(recordDate(query)).toBe(date);
});
