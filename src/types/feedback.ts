export interface FeedbackMedia {
  filePath: string;
  type: "image" | "video";
}

/** An entry of a ticket's thread. */
export interface FeedbackLogItem {
  id: string;
  /** The operator's answer, not the user's own words. */
  isAdmin: boolean;
  desc: string;
  createTime: string;
  mediaList?: FeedbackMedia[] | null;
}

/** What a user has told the operator: a ticket. */
export interface Feedback {
  id: string;
  /** Its kind, as it reads. */
  descType: string;
  desc: string;
  createTime: string;
  mediaList?: FeedbackMedia[] | null;
  /** 0: the operator looks into it. 1: he has answered, and waits for the user's verdict. 9: solved. */
  feedBackStatus: 0 | 1 | 9;
  feedBackStatusStr: string;
  logItems?: FeedbackLogItem[] | null;
}

export interface NewFeedback {
  descType: string;
  desc: string;
  mediaList: FeedbackMedia[];
  /** A WeChat name or a phone number. */
  contactWay: string;
  appVersions: string;
  phoneModel: string;
  platformType: 0;
  priority: 1;
}

/** Of what the user hears from the dietitian. */
export interface MyFeedback {
  feedBackStatusOfStudy: boolean;
  feedBackStatusOfWeight: boolean;
  feedBackStatusOfExtraMeal: boolean;
}
