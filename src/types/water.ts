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

/** Water that left for the server. Times are the server's. */
export interface SentWater {
  id: number;
  ml: number;
  since: string;
  /** When its answer came; without one, it may stand there or not. */
  until?: string;
}
