/** The body report of one weigh-in. Values are shown as they come. */
export interface HealthReport {
  userNickName: string;
  userImagePath: string;
  /** kg, like all weights. */
  bodyWeight: number;
  bodyAge: number;
  deFatBodyWeight: number;
  bodyScore: number;
  bestBodyWeight: number;
  /** Basal metabolism; 0 where the weigh-in measured nothing but the weight. */
  bmr: number;
  bmi: number;
  bestBMI: number;
  feelWorriedAboutWeightReportList: ReportIndicator[] | null;
  beAtEaseWeightReportList: ReportIndicator[] | null;
  /** What there is to say of a typed weight. */
  weightReportList: ReportIndicator[] | null;
}

export interface ReportIndicator {
  name: string | null;
  code: string;
  value?: number | string | null;
  unit?: string | null;
  /** The level that the value has. */
  valueStr?: string | null;
  bgColor?: string | null;
}

/** An indicator that has an analysis. */
export interface AnalysisTitle {
  code: string;
  name: string;
}

export interface AnalysisDetail {
  code: string;
  /** A name of the indicator. */
  richText: string;
  /** The level that the user's value has. */
  standardStr: string;
  bgColor: string;
  unit?: string | null;
  level: number;
  /** Advice for that level. */
  selectDesc: string;
  /** All levels, from the lowest on. */
  bodyConditionStandardVoList: BodyConditionStandard[] | null;
}

export interface BodyConditionStandard {
  level: number;
  name: string;
  maxValue?: number | string | null;
  bgColor: string;
}
