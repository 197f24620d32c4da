/** The latest weigh-in, what the server makes of it, and which prompts are due. Weights are in kg. */
export interface LatestWeighRecord {
  /** Empty for who never weighed in; all numbers are 0 then. */
  id: string;
  userNickName: string;
  userImagePath: string;
  bodyWeight: number;
  /** Against the weigh-in before; negative is a loss, as in all changes. */
  diffWeight: number | null;
  /** Against the initial weight. */
  totalDiffWeight: number | null;
  /** 0: not set, like the target. */
  originalWeight: number;
  targetWeight: number;
  /** Body fat in per cent; 0 when the weigh-in measured none. */
  bfr: number;
  diffFatWeight: number | null;
  /** 0 without a known height. */
  bmi: number;
  /** One for each BMI standard. */
  bimList: { bmiList: BmiRow[] }[];
  /** What the server says to it. */
  desc: string | null;
  /** "Manual": typed. */
  tippedType: "Manual" | "Scale";
  /** There is nothing to compare it with. */
  isFirst: boolean;
  isReachTarget: boolean;
  /** It waits to be confirmed as the initial weight. */
  isOriginal: boolean;
  /** It waits to be confirmed as the initial weight after a pause of the service. */
  isConfirmRecoverWeight: boolean;
  /** Yesterday's summary is missing. */
  isShowYesterdayFeel: boolean;
}

export interface BmiRow {
  bmiRange: string;
  name: string;
}

/** 0 every record, 1 seven days, 2 thirty days, 3 between the two dates, 4 the time in service. */
export type CurveType = 0 | 1 | 2 | 3 | 4;

export interface CurveRequest {
  /** Dates may lack leading zeros, and be empty where the type says enough. */
  starDateTime: string;
  endDateTime: string;
  type: CurveType;
}

export interface WeightCurvePoint {
  /** As the axis says it. */
  dateStr: string;
  /** "YYYY-MM-DD" */
  dateInfo: string;
  /** Null, 0 or empty on a day without a weigh-in. */
  bodyWeight: number | "" | null;
}

/** The server gives troubles with the scale under type 2. */
export interface ScaleHelpRequest {
  type: 2;
}

export interface ScaleHelp {
  configList: ScaleHelpSection[] | null;
}

export interface ScaleHelpSection {
  title: string;
  content: string[] | null;
  videoPath: string | null;
}
