/** The cover of the nutrition class. */
export interface CourseCover {
  isVip: boolean;
  /** The graduation certificate can be collected. */
  canReceive: boolean;
  imagePath: string;
}

/** A level of the nutrition class, as lists give it. */
export interface StudyLevelItem {
  id: string;
  /** The level's own id. */
  objectId: string;
  number: string;
  levelName: string;
  /** 0 to 5, in halves. */
  levelDifficulty: number;
  /** Of its video, in whole seconds. */
  duration: number;
  /** 0 locked. */
  isFinish: number;
}

export interface Checkpoints {
  number: string;
  levelName: string;
  levelDesc: string;
  levelDifficulty: number;
  duration: number;
  /** Share of users who passed, in per cent. */
  finishPercentage: number;
  /** 0 locked; 1 and 3 the video was watched; any other open. */
  isFinish: number;
  isRookie: boolean;
  /** HTML. */
  knowledge: string | null;
  /** The video. */
  levelContent: string;
  mindMapping: string | null;
  /** The video's cover. */
  imagePath: string;
  rewardMoney: number;
  rewardNum: number;
}

export interface PassedUser {
  imagePath: string;
  nickName: string;
  passDate: string;
}

export interface QuizIntro {
  /** How many questions there are. */
  count: number;
  finishPercentage: number;
}

export interface QuizQuestion {
  id: string;
  levelId: string;
  questionContent: string;
  /** Several options can be chosen. */
  oneOrMany: boolean;
  options: { option: string; content: string }[];
  /** Letters of the right options. */
  rightAnswer: string[] | null;
  /** What the user answered, and whether that was right. */
  userAnswer: string[] | null;
  passStatus: boolean;
  sort: number;
}

export interface QuizAnswer {
  choiceOptions: string[];
  levelId: string;
  questionId: string;
  /** As the question named them. */
  rightOptions: string[] | null;
}

export interface AnswerSheet {
  score: number;
  isPass: boolean;
  rightCount: number;
  wrongCount: number;
  /** In whole seconds. */
  useTime: number;
  submitTime: string;
  list: { isRight: boolean }[];
  isLessonLastLevel: boolean;
  /** The level's place in the entry course, of `rookieLevelCount`; -1 outside of it. */
  rookieLevelIndex: number;
  rookieLevelCount: number;
}
