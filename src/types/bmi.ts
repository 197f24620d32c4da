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

export type FatLossPlanType = "conservation" | "standard" | "radicalization";

/** A way to lose the weight. */
export interface ReduceFatPlanItem {
  id: string;
  type: FatLossPlanType;
  /** Whom it suits. */
  fitCrowd: string[] | null;
  /** How many periods it takes: weeks, or else months. */
  itemSize: number;
  itemType: string;
  /** The labels and the weights of its curve. */
  x: string[] | null;
  y: number[] | null;
  planDays: number;
  /** Kcal a day, eaten and burnt. */
  inLargeCalorie: number;
  outLargeCalorie: number;
  /** Kg a day. */
  averageWeight: number;
  /** What is eaten, as the shares of a ring. */
  caloricCurve?: { series?: { data: { name: string; value: number }[] }[] | null } | null;
  /** Grams a day. */
  proteinWeight: number;
  carbohydrate: number;
  fatWeight: number;
}

/** The ways to one target, from the gentlest to the fastest. */
export interface ReduceFatPlanInfo {
  id: string;
  videoPath?: string | null;
  /** What the service promises. */
  ensure?: string | null;
  harvest: string[] | null;
  suggestWeightKg: number;
  reduceFatList: ReduceFatPlanItem[] | null;
}

/** What the sales staff's calculator proposes with a result. */
export interface FatLossProposals {
  reduceFatPlanOfStandard?: ReduceFatPlanInfo | null;
  reduceFatPlanOfDelicate?: ReduceFatPlanInfo | null;
  /** One plan has been taken: of which set, and which. */
  isReceive?: boolean | null;
  selectPlanId?: string | null;
  selectPlanItemId?: string | null;
}

/** A calculation as the server keeps it. Weights are in kg, what is to be lost in 斤. */
export interface BmiRecord extends FatLossProposals {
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

/** A calculation of a consultant, as his history lists it. */
export interface BmiHistoryEntry extends Omit<BmiInput, "index"> {
  id: string;
  createTime: string;
  /** The target, in words; empty stands for the best weight. */
  targetWeightType?: string | null;
  /** Kg left to it. */
  reduceWeight: number;
  normalWeightRange?: string | null;
  bmi: number;
  bodyState: string;
  stateName: string;
  riskName: string;
  riskContent?: string | null;
  isReceive?: boolean | null;
  /** The taken plan, in words. */
  reduceFatPlanLogType?: string | null;
  receiveTime?: string | null;
  /** For its share card. */
  rmdId: string;
}

export interface BmiHistoryQuery {
  /** "YYYY-MM-DD" or empty; both days are included. */
  startTime: string;
  endTime: string;
  pageIndex: number;
  pageSize: 5;
}
