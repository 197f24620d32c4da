import type { Page } from "./page";

/** A clock-in, in cm: numbers, or as they were typed. */
export interface GirthRecord {
  bodyWaistline: string | number;
  bodyHips: string | number;
  bodyThigh: string | number;
  bodyArm: string | number;
}

/** The names of the girths in what the girth page reads. */
export type GirthKey = "waistline" | "hips" | "thigh" | "arm";
export type GirthRow = { name: string } & Record<GirthKey, number>;

/** First the values that fill the form, then the rows of the table. Empty without a clock-in. */
export interface UserGirth {
  girthList: (Record<GirthKey, number> & { name?: string })[] | null;
}

type GirthName = "Waistline" | "Hips" | "Thigh" | "Arm";

export type StoredGirth = {
  id: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  createTime: string;
  /** The weekday. */
  week: string;
} & Record<`body${GirthName}`, number> &
  /** Since the start. */
  Record<`totalDiff${GirthName}`, number> &
  /** It was never less. */
  Record<`isHistoryLow${GirthName}`, boolean>;

export interface OriginalGirths {
  originalwaistline?: number;
  originalHips?: number;
  originalThigh?: number;
  originalArm?: number;
}

export interface GirthPage extends OriginalGirths {
  recordList: Page<StoredGirth>;
}

/** How to measure a girth. */
export interface MeasureExample {
  name: string;
  /** Three texts; the second one stands out. */
  desc: string[] | null;
  truePicture: string;
  falsePicture: string;
  hasFalsePicture: boolean;
  noticeList: string[] | null;
}
