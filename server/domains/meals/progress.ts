/*
 * Sums up today's meals for the task overview, reading the day's record without changing it. A day
 * without a record counts as nothing recorded.
 */
import dayjs from "dayjs";
import type { TaskProgress } from "@/types/taskProgress";
import type { Member } from "../members";
import { findDay } from "./days";
import { dateOf } from "./records";
import { hasPlannedTomorrow } from "./tomorrow";

/** How far a member has come with today's meals. */
export function mealProgress(
  member: Member,
): Pick<TaskProgress, "menuInfo" | "eatMoreCount" | "tomorrowPlan"> {
  const day = findDay(member, dateOf(dayjs()));
  const statusOf = (place: number) => {
    const meal = day?.itemsV2[place];
    // A score outranks the clock-in: 2 once scored, otherwise the meal's own status, 0 or 1 as the
    // records here set it.
    return meal?.scoreStatus ? 2 : (meal?.clockInStatus ?? 0);
  };
  return {
    menuInfo: {
      breakfastClockStatus: statusOf(0),
      lunchClockStatus: statusOf(1),
      supperClockStatus: statusOf(2),
    },
    eatMoreCount: day?.eatMoreList.length ?? 0,
    tomorrowPlan: { isTodayClockIn: hasPlannedTomorrow(member) },
  };
}
