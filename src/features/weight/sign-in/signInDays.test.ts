import { expect, test } from "vitest";
import { stripDay } from "./signInDays";

test.each([
  [1, true, "signed", "今天"],
  [3, false, "open", "03/07"],
  [2, false, "missed", "03/07"],
  [0, false, "missed", "03/07"],
] as const)("status %s, today %s: %s, %s", (signStatus, isToday, look, label) => {
  const day = { date: "2021-03-07", dateStr: "", signStatus, isToday };
  expect(stripDay(day)).toEqual({ look, label });
});
