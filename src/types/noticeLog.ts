/** 0 of the system, 1 of a reward. */
export type InformType = 0 | 1;

/** A notice that the server keeps for the user. */
export interface NoticeLogItem {
  id: string;
  title: string;
  createTime: string;
  isRead: boolean;
  /** A page of the app or a web address. */
  url?: string | null;
}

/** Unread ones. */
export interface NoticeCounts {
  systemCount: number;
  awardCount: number;
}

export interface NoticeReading {
  /** Of the kind; else only `msgLogId`. */
  all: boolean;
  msgLogId?: string;
  informType: InformType;
  readSource: 0;
}
