/** What the link to a challenge carries. */
export interface ChallengeLink {
  id: string;
  name: string;
}

export interface Challenge {
  title: string;
  description: string;
  videoPath: string;
}

export interface NewHomework {
  gptaskTplId: string;
  /** Of the homework handed in before. */
  id: string;
  submitContent: string;
  submitMediaList: string[];
}

export interface Homework extends NewHomework {
  /** 0 and 1 open, 2 waiting for the dietitian, 3 passed, -3 refused. */
  status: 0 | 1 | 2 | 3 | -3;
  submitTime: string;
  dietitianImagePath: string;
  dietitianName: string;
  dietitianReply: string;
}
