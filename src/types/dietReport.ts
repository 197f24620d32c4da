/** How measures changed over a report's time; a missing one counts as unchanged. */
export interface MeasureChanges {
  /** kg */
  weightContrast: number | null;
  /** Per cent. */
  bfrContrast: number | null;
  /** cm, like those after it. */
  waistCircumference: number | null;
  diffAbdomen: number | null;
  hipCircumference: number | null;
  thighCircumference: number | null;
  armCircumference: number | null;
}

export interface DietReportSummary extends MeasureChanges {
  id: string;
  /** Its title. */
  weekNumber: string;
  periodTime: string;
}

/** 1 weekly, 2 monthly, 3 graduation. */
export type DietReportType = 1 | 2 | 3;

export interface MeasureContrast {
  name: string;
  preValue: number | string;
  lastValue: number | string;
  diffValue: number | string;
  /** It went down. */
  isAsc: boolean;
}

export interface TeacherReply {
  userId: string | null;
  imagePath: string | null;
  userName: string;
  content: string;
  createTime: string;
}

export interface DietReport {
  weekNumber: string;
  periodTime: string;
  contrastValueList: MeasureContrast[] | null;
  deedDateList: { name: string; numberData: number }[] | null;
  /** How often asleep before 11 pm. */
  points: number;
  /** Days with eight hours of sleep. */
  sleepCount: number;
  sleepSoundly: number;
  /** The teacher's summary, then the replies to it. */
  replyList: TeacherReply[] | null;
  /** The user has confirmed to have read it. */
  isSee: number;
  readTime: string | null;
}

export interface ClockInDay {
  id: string;
  week: string;
  weightClockIn: boolean;
  breakfastScore: number | null;
  lunchScore: number | null;
  supperScore: number | null;
}

export interface WeekTable {
  title: string;
  week: ClockInDay[] | null;
  weightRate: number | null;
  /** Per cent, like those after it. */
  breakfastRate: number | null;
  lunchRate: number | null;
  supperRate: number | null;
  /** 1 very good, 2 good, any other needs strengthening. */
  breakfastEva: number;
  lunchEva: number;
  supperEva: number;
  highThreeJoin: { imagePath: string | null; showScore: number }[] | null;
}

export interface MonthTables {
  title: string;
  monthReportTableJoins: WeekTable[] | null;
}

export interface WeightLossGraph {
  /** Only the first is drawn. */
  weightList: { dateList: string[]; list: (number | null)[] }[] | null;
  /** In jin; above 0 is a loss. */
  cumulativeWeightLoss: number;
  reportType: "WeeklyReport" | "MonthlyReport" | "GraduationReport";
}
