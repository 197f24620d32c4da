import type { Survey, SurveyAnswerItem, SurveyQuestion } from "@/types/survey";
import { shared } from "../../records";

export interface StoredSurvey extends Survey {
  name: string;
  /** Names its kind; a survey that is shared by its id needs none. */
  code: string;
}

const choice = (
  type: "single" | "multi",
  id: string,
  name: string,
  ...options: string[]
): SurveyQuestion => ({
  id,
  name,
  type,
  answeredValue: null,
  items: options.map((option, place) => ({
    id: `${id}-${place + 1}`,
    name: option,
    num: `${"ABCDEFG".charAt(place)}.`,
    isSelect: false,
    hasCustomeValue: option.startsWith("其他"),
    otherValue: null,
  })),
});

const typed = (
  type: "shortText" | "longText" | "bodyShape",
  id: string,
  name: string,
): SurveyQuestion => ({ id, name, type, answeredValue: null, items: null });

const number = (
  id: string,
  name: string,
  unitName: string,
  [min, defaultValue, max]: [number, number, number],
): SurveyQuestion => ({
  ...{ id, name, unitName, min, max, defaultValue },
  type: "number",
  answeredValue: null,
  items: null,
});

export const surveys = shared((): StoredSurvey[] => [
  {
    id: "survey-1",
    name: "减脂前饮食运动调查",
    code: "PreSale",
    items: [
      choice("single", "1", "您的性别是？", "女", "男"),
      number("2", "您现在的体重是多少？", "kg", [30, 60, 200]),
      number("3", "您的身高是多少？", "cm", [120, 163, 220]),
      choice("single", "4", "您平时多久运动一次？", "几乎不运动", "每周一两次", "每周三次以上"),
      choice("multi", "5", "您试过哪些减脂方法？", "节食", "运动", "代餐", "喝减肥茶", "其他方法"),
      typed("shortText", "6", "您最想改掉的饮食习惯是什么？"),
      choice("single", "7", "您通过什么知道我们？", "朋友介绍", "短视频", "其他渠道"),
      typed("bodyShape", "8", "请上传您现在的体型照"),
      typed("longText", "9", "还有什么想告诉营养教练的吗？"),
    ],
  },
]);

interface StoredResult {
  id: string;
  surveyId: string;
  userId: string;
  /** Who shared the survey; empty for one that nobody did. */
  sharerId: string;
  items: SurveyAnswerItem[];
  createTime: string;
}

/** The newest first. For whoever answered, and for who shared the survey. */
export const surveyResults = shared((): StoredResult[] => []);
