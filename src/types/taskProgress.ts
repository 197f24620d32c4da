/** 0 open, 1 clocked in, 2 scored by the dietitian. */
export type MealStatus = 0 | 1 | 2;

/** Everything that the member has recorded today. */
export interface TaskProgress {
  weightInfo: {
    /** kg */
    weight: number;
    /** Change since the start, kg. */
    totalDiffWeight: number;
    bmi: number;
    bmiStatusStr: string;
    bmiBGColor: string;
    bmiTitleColor: string;
    /** A weight was ever recorded. */
    hasWeight: boolean;
    isTodayClockIn: boolean;
  };
  menuInfo: {
    breakfastClockStatus: MealStatus;
    lunchClockStatus: MealStatus;
    supperClockStatus: MealStatus;
  };
  studyInfo: {
    isTodayClockIn: boolean;
    /** Levels studied, of `levelNumber`. */
    studyNumber: number;
    levelNumber: number;
    message: string;
  };
  drinkInfo: {
    /** ml */
    totalAmount: number;
    targetAmount: number;
    isTodayClockIn: boolean;
  };
  yesterdayFeel: { isTodayClockIn: boolean };
  tomorrowPlan: { isTodayClockIn: boolean };
  defecateCount: number;
  eatMoreCount: number;
  isMenstruation: boolean;
}
