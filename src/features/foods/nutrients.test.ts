import { expect, test } from "vitest";
import { amountText, nutrients } from "./nutrients";

const textOf = (field: string, value: number | null | undefined) => {
  const nutrient = nutrients.find((known) => known.field === field);
  return nutrient && amountText({ [field]: value }, nutrient);
};

test.each([
  ["protein", 2500, "2.5g"],
  ["protein", 4.35, "0.00435g"],
  ["protein", 0, "-g"],
  ["heat", 52, "52大卡"],
  ["heat", null, "-大卡"],
  ["calcium", 12.345, "12.345mg"],
  ["calcium", undefined, "-mg"],
])("%s of %s reads %s", (field, value, text) => {
  expect(textOf(field, value)).toBe(text);
});
