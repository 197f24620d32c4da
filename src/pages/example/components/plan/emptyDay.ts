import type { TaskProgress } from "@/types/taskProgress";

/** Stands on the board until the server has answered. */
export const emptyDay = (): TaskProgress => ({
  weightInfo: {
    weight: 0,
    totalDiffWeight: 0,
    bmi: 0,
    bmiStatusStr: "",
    bmiBGColor: "",
    bmiTitleColor: "",
    hasWeight: false,
    isTodayClockIn: false,
  },
  menuInfo: { breakfastClockStatus: 0, lunchClockStatus: 0, supperClockStatus: 0 },
  studyInfo: { isTodayClockIn: false, studyNumber: 0, levelNumber: 95, message: "" },
  drinkInfo: { totalAmount: 0, targetAmount: 2000, isTodayClockIn: false },
  yesterdayFeel: { isTodayClockIn: false },
  tomorrowPlan: { isTodayClockIn: false },
  defecateCount: 0,
  eatMoreCount: 0,
  isMenstruation: false,
});
