import { expect, test } from "vitest";
import { drinksOf, isTarget, percentage } from "./waterDay";

test("the newest drink comes first, before it what the server doesn't know of", () => {
  const records = [
    { createTime: "2027-03-01 08:05:10", drinkingMl: 300 },
    { createTime: "2027-03-01 14:30:00", drinkingMl: 500 },
  ];
  const booked = [
    { time: "14:30", amount: 500 },
    { time: "08:05", amount: 300 },
  ];
  expect(drinksOf(records, 0, "15:00")).toEqual(booked);
  expect(drinksOf(records, 200, "15:00")).toEqual([{ time: "15:00", amount: 200 }, ...booked]);
});

test.each([
  [900, 2000, "45.0"],
  [2500, 2000, "125.0"],
  [300, 0, "0.0"],
])("%i ml of %i are %s percent", (drunk, target, text) => {
  expect(percentage(drunk, target)).toBe(text);
});

test.each([
  [499, false],
  [500, true],
  [4000, true],
  [4001, false],
  [Number(""), false],
  [Number("abc"), false],
])("a target of %d ml: %s", (amount, is) => {
  expect(isTarget(amount)).toBe(is);
});
