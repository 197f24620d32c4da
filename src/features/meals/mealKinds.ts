import type { ClockInType } from "@/types/clockIn";

/** By their kind. */
export const mealNames = ["早餐", "午餐", "晚餐", "加餐"] as const;

/** A main meal as links name it; without a known kind it is supper. */
export const mainMealName = (kind: string | number | undefined) =>
  mealNames[([0, 1] as const).find((known) => String(known) === String(kind)) ?? 2];

/** The main meal that belongs to an hour of the day. */
function mealOfHour(hour: number): ClockInType {
  if (hour < 11) return 0;
  return hour < 17 ? 1 : 2;
}

/** The tab with which a day's plan opens: the link's, else by the hour. */
export const openingMeal = (current: string | undefined, hour = new Date().getHours()) =>
  ([0, 1, 2, 3] as const).find((kind) => String(kind) === current) ?? mealOfHour(hour);
