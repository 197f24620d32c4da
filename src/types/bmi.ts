import type { Sex } from "./account";
import type { BmiCase } from "./successCase";
import type { BmiRow } from "./weightRecord";

/** What a BMI is calculated from: cm, kg, years. */
export interface BmiInput {
  sex: Sex;
  height: number;
  weight: number;
  age: number;
  note: string;
  index: 1;
}

/** A calculation as the server keeps it. Weights are in kg, what is to be lost in 斤. */
export interface BmiRecord {
  recordId: string;
  bmi: number;
  /** "偏瘦", "正常" … */
  bodyState: string;
  /** The best for this height. */
  standardWeight: number;
  /** Left to the best weight, and to that of a slim figure. */
  toStandardWeight: number;
  toDelicateWeight: number;
  standardBMI: number;
  delicateBMI: number;
  isOverStandard: boolean;
  isOverDelicate: boolean;
  /** What threatens at this weight. */
  riskList: string[] | null;
  normalWeightRange: string | null;
  isRemindTooThin: boolean;
  contentOfRemindTooThin: string | null;
  caseList: BmiCase[] | null;
}

/** With what it was calculated from. */
export type StoredBmiRecord = BmiRecord & Omit<BmiInput, "index">;

/** Marks the row of a result; without one, none. */
export interface BmiStandardQuery {
  age?: number | string;
  bmi?: number;
  sex?: Sex | null;
}

export interface BmiStandardRow extends BmiRow {
  isChose: boolean;
}

/** Whose calculator a record comes from: anybody's, or that of the sales staff. */
export type BmiTool = "BMICalculate" | "Professional";
