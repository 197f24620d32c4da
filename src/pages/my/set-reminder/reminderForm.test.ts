import { expect, test } from "vitest";
import type { DrinkReminder } from "@/types/reminder";
import { draftOf, formOf, missingIn, newDraft } from "./reminderForm";

test.each([
  [false, {}, "请填写名称！"],
  [false, { name: "吃维生素", time: "" }, "请填写时间！"],
  [false, { name: "吃维生素" }, undefined],
  [true, {}, "请填写喝水量！"],
  [true, { amount: "200" }, undefined],
])("a reminder to drink (%s) with %j: %s", (isDrink, typed, missing) => {
  expect(missingIn({ ...newDraft(isDrink), ...typed })).toBe(missing);
});

test("a change turns a reminder on and names it in both ways", () => {
  const drink = { id: "7", remindName: "上午", remindTime: "10:05", desc: "200ml", status: 0 };
  expect(formOf(draftOf(drink as DrinkReminder, true))).toMatchObject({
    ...{ remindId: "7", remindDrinkId: "7", remindTime: "10:05", desc: "200", status: 1 },
  });
});
