export type ReportLogType = "WeeklyReport" | "MonthlyReport";

export interface ReportLogSummary {
  id: string;
  reportName: string;
  setCreateDate: string;
  endCreateDate: string;
}

/** A week or a month of a member. A section that is missing has no card. */
export interface ReportLog extends ReportLogSummary {
  reportType: ReportLogType;
  userImagePath: string;
  /** Chats with the dietitian. */
  chatRecordNum: number;
  weightReport?: WeightReport | null;
  menuReport?: MenuReport | null;
  drinkReport?: DatedValues | null;
  girthReport?: GirthChange[] | null;
  studyReport?: StudyReport | null;
  emotionReport?: EmotionReport | null;
  sleepReport?: SleepReport | null;
  defecateReport?: DefecateReport | null;
  conclusionReport?: ConclusionReport | null;
}

interface DatedValues {
  xdata?: string[] | null;
  ydata?: number[] | null;
}

export interface LevelItem {
  levelName: string;
  value: number;
}

/** Weights are in kg. */
export interface WeightReport {
  weight: number;
  /** Over the whole time of the report. */
  diffWeight?: number | null;
  loseFatPercent: number;
  originalWeight: number;
  targetWeight: number;
  xdata?: string[] | null;
  ydata?: (number | null)[] | null;
}

export interface MenuReport {
  breakfastClockNum: number;
  lunchClockNum: number;
  supperClockNum: number;
  menuLevelItems?: LevelItem[] | null;
  /** The best full-score meal, if there is one. */
  bestMealId?: string | null;
  bestMealShowImagePath?: string | null;
  dietitianReplyNum: number;
}

export type DrinkReport = DatedValues;

export interface GirthChange {
  name: string;
  /** cm */
  diffValue: number;
}

export interface StudyReport {
  courseNameList?: string[] | null;
  studyCourseNum: number;
  totalCourseNum: number;
}

export interface EmotionReport {
  lastEmotionLevelItems?: LevelItem[] | null;
  nowEmotionLevelItems?: LevelItem[] | null;
  prompt: string;
}

export interface SleepReport {
  lastSleepLevelItems?: LevelItem[] | null;
  nowSleepLevelItems?: LevelItem[] | null;
  prompt: string;
}

export interface DefecateReport {
  ydata?: number[] | null;
  defecateItems?: { date: string; imagePathItems?: string[] | null }[] | null;
}

export interface ConclusionReport {
  dietitianImagePath: string;
  dietitianName: string;
  serviceDay: number;
  activeChatNum: number;
  prompt: string;
}
