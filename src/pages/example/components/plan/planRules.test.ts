/*
 * Checks where a meal's button leads and how a weight change is written.
 */
import { expect, test } from "vitest";
import type { VipType } from "@/types/account";
import type { ClockInType } from "@/types/clockIn";
import { mealPage } from "./mealPage";
import { weightChange } from "./weightChange";

/**
 * Meals 0, 1 and 2 pick these in order, so only meal 0 still has status 0 and can lead to the
 * camera.
 */
const menuInfo = { breakfastClockStatus: 0, lunchClockStatus: 1, supperClockStatus: 2 } as const;
const camera = "/pages/plan/diet-plan-camera/diet-plan-camera?clockInType=0&dayType=1";
const extraCamera = "/pages/plan/diet-plan-add-camera/diet-plan-add-camera";
const dayMenu = "/pages/plan/diet-plan/diet-plan?current=";

// Meal 3 goes by the count of extra meals alone, which is why user type 1 reaches the camera there
// but not for meal 0.
test.each<[string, ClockInType, VipType, number, string]>([
  ["an open meal of a member", 0, 4, 0, camera],
  ["an open meal of anybody else", 0, 1, 0, `${dayMenu}0`],
  ["a recorded meal", 1, 4, 0, `${dayMenu}1`],
  ["a scored meal", 2, 4, 0, `${dayMenu}2`],
  ["the first extra meal", 3, 1, 0, extraCamera],
  ["a further extra meal", 3, 4, 2, `${dayMenu}3`],
])("%s", (_, meal, userType, eatMoreCount, page) => {
  expect(mealPage(meal, { menuInfo, eatMoreCount }, userType)).toBe(page);
});

test("a weight change shows its direction", () => {
  expect([-2.5, 0, 1.2].map(weightChange)).toEqual(["↓2.5kg", "0kg", "↑1.2kg"]);
});
