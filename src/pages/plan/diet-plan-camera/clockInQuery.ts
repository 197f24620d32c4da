import { mealDate } from "@/features/meals/mealDate";
import type { Query } from "@/platform/pages";
import type { DayType } from "@/types/clockIn";

/** Which meal of which day is clocked in; today's unless the query says otherwise. */
export function readClockInQuery({ clockInType, dayType: type = "1", selectDate }: Query) {
  const kind = ([0, 1, 2] as const).find((known) => known === Number(clockInType)) ?? 0;
  const dayType: DayType = type === "" || type === "0" ? 0 : 1;
  return { kind, dayType, date: mealDate(selectDate, dayType) };
}
