import type { Quality } from "./yesterdayFeel";

/** A page of the records of one kind. Days are "YYYY-MM-DD"; an empty one leaves that end open. */
export interface LifeRecordRequest {
  startTime: string;
  endTime: string;
  pageIndex: number;
  pageSize: number;
}
/*
 * The records as the history shows them, times as "YYYY-MM-DD HH:mm:ss". Changes are signed, and
 * counted from the record before, or from the start where they are called total.
 */

/** A weigh-in. */
export interface WeightRecord {
  id?: string;
  createTime: string;
  /** kg */
  bodyWeight: number;
  diffWeight: number;
  /** Body fat, in percentage points. */
  diffBFR: number;
  /** The member never weighed less. */
  historyLowWeight: boolean;
}

/** The bowel movements of a day. */
export interface DefecateDay {
  id?: string;
  date: string;
  items: { imagePath: string; desc: string; createTime: string }[] | null;
}

/** What was eaten on a day. */
export interface DietDay {
  id?: string;
  date: string;
  /** Breakfast, lunch, supper, extra meal. */
  items: {
    /** 1: scored by the dietitian. */
    scoreStatus: 0 | 1;
    scorePoints: number;
    /** 1: clocked in. */
    clockInStatus: 0 | 1;
    clockInDesc: string;
    clockInPathList: string[] | null;
  }[];
  eatMoreList: { eatMoreContent: string; mediaList: string[] | null }[] | null;
  /** In 斤, half a kg. */
  diffWeight: number;
  diffBFR: number;
  /** Comments that the member hasn't read yet. */
  unread: number;
}

/** The water of a day, in ml. */
export interface WaterDay {
  id?: string;
  createTime: string;
  totalAmount: number;
  /** The member never drank more. */
  historyTopDrinkMl: boolean;
  /** Until noon, until 18:00, until midnight. */
  morningDrinkAmount: number;
  afternoonDrinkAmount: number;
  eveningDrinkAmount: number;
}

/** A summary of the day before, with the weights of its morning in kg. */
export interface YesterdayRecord {
  id?: string;
  date: string;
  fatReductionDay: number;
  originalWeight: number;
  totalDiffWeight: number;
  weight: number;
  diffWeight: number;
  /** ml */
  drinkTotalAmount: number;
  sleepQuality: Quality;
  defecateCount: number;
  /** "HH:mm" */
  sleepDate: string;
  wakeDate: string;
  emotionFractionStr: string;
  /** Minutes. */
  sportTime: number;
  sportDesc: string;
  experience: string;
}

type Meal = "breakfast" | "lunch" | "dinner";

/** What the member means to eat the next day: where, how, what and when. */
export type TomorrowRecord = { id?: string; createTime: string } & Record<
  `${Meal}${"Where" | "Way" | "Food" | "Time"}`,
  string
>;
