/** Amounts in ml. */
export interface WaterProgress {
  drunk: number;
  target: number;
}

/** Taps that arrived together. */
export interface WaterRecord {
  /** "YYYY-MM-DD HH:mm:ss" */
  createTime: string;
  drinkingMl: number;
}
