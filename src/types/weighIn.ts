export interface WeighInRecord {
  /** kg */
  bodyWeight: number;
  resistance: number;
  /** 0 typed, 1 read from a scale. */
  tippedType: 0 | 1;
}

/** Coins that a weigh-in earned. */
export interface CoinDetail {
  point: number;
  /** Earned today in all. */
  allPoint: number;
  /** Balance. */
  userPoint: number;
}

/** A day of the week in the weigh-in streak. */
export interface SignInDay {
  /** "YYYY-MM-DD" */
  date: string;
  /** Label of the day, "MM/DD". */
  dateStr: string;
  /** Label of the weekday. */
  week: string;
  isToday: boolean;
  /** 1 weighed in, 3 not yet, 0 and 2 missed. */
  signStatus: 0 | 1 | 2 | 3;
}

export interface WeighInStreak {
  /** Days in a row. */
  weightContClockInCount: number;
  signInList: SignInDay[];
}

export interface WeighInStreakDetails extends WeighInStreak {
  weightClockInAllCount: number;
  /** Percentage of users with a shorter streak. */
  exceedUser: number;
  userRanking: number;
}
