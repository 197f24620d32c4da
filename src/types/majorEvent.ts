/** A key task: what a new member has to do before the service starts. */
export interface MajorEvent {
  id: string;
  name: string;
  /** A `MajorEventCode`, or one that means nothing to the app. */
  code: string;
  /** 0 waiting, 1 current, 2 and 3 done. */
  workStatus: 0 | 1 | 2 | 3;
  finishGuideContent?: string | null;
  /** It is done by watching `videoUrl`. */
  isWatchVideo: boolean;
  videoUrl?: string | null;
  /** 1: watched to the end before. */
  watchVideoStatus?: number | null;
  /** Of the video, seconds. */
  duration?: number | null;
  /** It is done on the page `taskLink`. */
  isTaskLink: boolean;
  taskLink?: string | null;
  /** 1: a start date has been reserved. */
  isReserve?: number | null;
  /** "YYYY-MM-DD HH:mm:ss" */
  reserveBeVIPTime?: string | null;
  isDietitianConfirm?: boolean | null;
}

export type MajorEventCode =
  | "ConfirmFatReductionStartTime"
  | "ConfirmOriginalWeightAndGirth"
  | "ConfirmFatReductionKitExpress"
  | "DownAppAndLogin";

/** The task that the home tab shows. */
export interface CurrentMajorEvent {
  system: MajorEvent | null;
}

/** What follows a watched video. */
export interface FinishedMajorEvent {
  needPop: boolean;
  popText?: string | null;
  /** A page to go on to. */
  routerPath?: string | null;
}
