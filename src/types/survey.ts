export type QuestionType = "single" | "multi" | "number" | "shortText" | "longText" | "bodyShape";

export interface SurveyOption {
  id: string;
  name: string;
  /** The label before its text. */
  num: string | number;
  isSelect: boolean | null;
  /** While it is chosen, a text can be typed to it. */
  hasCustomeValue: boolean;
  otherValue: string | null;
}

export interface SurveyQuestion {
  id: string;
  name: string;
  /** The server may know types that the app doesn't. */
  type: QuestionType | string;
  items: SurveyOption[] | null;
  /** The answer, except to a choice; it may arrive filled. */
  answeredValue: string | number | null;
  unitName?: string | null;
  min?: number | null;
  max?: number | null;
  defaultValue?: number | null;
  /** The number before the title. */
  showOrder?: number | null;
  /** An explanation under the title. */
  desc?: string | null;
  /** The front and the side photo, until both are there; kept by the app. */
  photos?: string[];
}

export interface Survey {
  id: string;
  items: SurveyQuestion[] | null;
}

export interface SurveyAnswerItem {
  /** The question's id. */
  itemId: string;
  answeredValue?: string;
  /** The chosen options, with what was typed to them. */
  optionItem: { questionItemId: string; answeredValue?: string }[];
}

/** By a survey's code, its id, or both. */
export type SurveyQuery = { code?: string; surveyId?: string };

/** A survey that staff can share. */
export interface SurveySummary {
  id: string;
  name: string;
  /** How many have answered it for whoever asks. */
  finishCount: number;
}

/** Somebody who has answered a shared survey. */
export interface SurveyAnswerer {
  /** Of the answers. */
  id: string;
  /** They are read as body figures and groups. */
  isSpecial: boolean;
  userImagePath: string;
  userNickName: string;
  createTime: string;
}

/** 0 surveys, 1 quizzes, 2 ratings. */
export type AnsweredKind = 0 | 1 | 2;

/** A survey, quiz or rating that the user has handed in. */
export interface AnsweredSurvey {
  id: string;
  name: string;
  /** How many questions it has. */
  toPicCount: number;
  updateTime: string;
  score?: number | null;
}

/** A question with what was answered to it. */
export interface AnsweredQuestion {
  questionId: string;
  name: string;
  type: QuestionType | string;
  /** The answer, except to a choice. */
  answeredValue: string | number | null;
  items: AnsweredOption[] | null;
}

export interface AnsweredOption {
  name: string;
  isChoice: boolean;
  /** It took a text too. */
  hasCustomeValue: boolean;
  answeredValue: string | null;
}

/** A question whose answer is written out already. */
export interface AnsweredDetail {
  questionId: string;
  name: string;
  type: QuestionType | string;
  /** Texts; for body photos their addresses. */
  choiceContent: string[] | null;
}

export interface SpecialAnswer {
  name: string;
  color: string | null;
  /** What was typed to it. */
  answeredValue: string | null;
}

export interface SpecialItem {
  keyword: string;
  /** 0 one answer, 1 several, 2 photos, joined by commas. */
  type: number;
  unitName?: string | null;
  answer?: SpecialAnswer | null;
  multiAnswer?: SpecialAnswer[] | null;
}

export interface BodyInfo {
  tagName: string;
  nickName: string;
  /** 0 a woman. */
  sex: number;
  period: string;
  /** 0 while nobody knows it. */
  age: number;
  height: number;
  weight: number;
  bmi: number;
  bmiBodyState: string;
  normalWeightRange: string;
  profession: string;
}

/** The answers to a survey that asks for body figures. */
export interface SpecialResult {
  bodyInfo: BodyInfo;
  groupList: { groupName: string; itemList: SpecialItem[] }[];
}

/** A rating of the user's dietitian. */
export interface SatisfactionResult {
  code: string;
  surveyId: string;
  items: SatisfactionAnswer[];
}

export interface SatisfactionAnswer {
  itemId: string;
  answeredValue?: string;
  optionItem?: { questionItemId: string; answeredValue: string }[];
}

export interface SurveyResult {
  surveyId: string;
  objectId: string;
  items: SurveyAnswerItem[];
  code: string;
  /** Who shared the survey, by recommendation id and user id. */
  recommendId?: string;
  recommendUserId?: string;
}
