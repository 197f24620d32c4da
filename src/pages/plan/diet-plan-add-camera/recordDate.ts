import { mealDate } from "@/features/meals/mealDate";
import type { Query } from "@/platform/pages";

/** The day of an extra meal: yesterday or today by its index, else the given date. */
export function recordDate({ index, date }: Query): string {
  const dayType = index === undefined ? NaN : Number(index);
  return dayType === 0 || dayType === 1 ? mealDate("", dayType) : mealDate(date, 1);
}
