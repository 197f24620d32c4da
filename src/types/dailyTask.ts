export interface DailyClockInTask {
  /** A picture of the app. */
  icon: string;
  name: string;
  describe: string;
  reward: string;
  /** 0 to do, 3 done, -9 never shown. */
  status: number;
  /** The page where it is done. */
  linkUrl: string;
}

interface Box {
  boxNum: number;
  /** Of a gift: 0 locked, 1 ready, 2 claimed. Of a chest: 0 closed, 1 ready, others opened. */
  boxStatus: number;
}

export interface TreasureInfo {
  /** Tasks done today. */
  completeCount: number;
  taskCount: number;
  taskCompletePercentage: number;
  /** Three gifts. */
  taskList: Box[] | null;
  /** The chests of midday and of the evening. */
  boxList: Box[] | null;
  /** For members. */
  canGetVIPBox: boolean;
}

/** What was in a chest. */
export interface BoxContent {
  type: "point" | "thank";
  /** Coins. */
  pointCount: number;
}
