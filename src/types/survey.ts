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
  items: SurveyQuestion[];
}

export interface SurveyAnswerItem {
  /** The question's id. */
  itemId: string;
  answeredValue?: string;
  /** The chosen options, with what was typed to them. */
  optionItem: { questionItemId: string; answeredValue?: string }[];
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
