/*
 * Defines the surveys that can be answered: three for pre-sales, one for newcomers and twelve
 * weekly follow-ups. Their questions are referred to by id in figures and groups, while other code
 * picks surveys by id, by code or by place in the list. The list is shared, so questions must be
 * copied before one member's answers are filled in.
 */
import type { Survey, SurveyQuestion } from "@/types/survey";
import { shared } from "../../records";
import { choice, number, typed } from "./questions";

/**
 * A survey with figures can be read as a card; without them the special view refuses its answers,
 * even if groups are given.
 */
export interface StoredSurvey extends Survey {
  items: SurveyQuestion[];
  name: string;
  /** Names its kind; a survey that is shared by its id needs none. */
  code: string;
  /** Which questions ask for them. Such answers are read as a card with groups. */
  figures?: { height: string; weight: string; sex?: string; age?: string; profession?: string };
  /**
   * Maps question ids to short headings. A question missing here does not show in that group.
   */
  groups?: { groupName: string; keywords: Record<string, string> }[];
}

/**
 * Nothing ties the ids in figures and keywords to the questions, so renumbering a question means
 * changing them too. In the first survey 女 must stay before 男, since the reader takes the option
 * ending in -2 as 1. The second has no figures and is read as plain questions. The third does not
 * ask for the sex, so that of the answerer is shown.
 */
const preSales = (): StoredSurvey[] => [
  {
    id: "survey-1",
    name: "减脂前饮食运动调查",
    code: "PreSale",
    figures: { sex: "1", weight: "2", height: "3" },
    groups: [
      { groupName: "运动与减脂经历", keywords: { 4: "运动", 5: "试过的方法" } },
      { groupName: "饮食与需求", keywords: { 6: "饮食习惯", 7: "了解渠道", 9: "想说的话" } },
      { groupName: "体型照", keywords: { 8: "体型照" } },
    ],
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
  {
    id: "survey-2",
    name: "上班族一日三餐小调查",
    code: "PreSale",
    items: [
      choice("single", "1", "您的午餐通常怎么解决？", "自己带饭", "食堂", "外卖", "其他方式"),
      choice("multi", "2", "下午容易吃什么？", "水果", "奶茶", "饼干", "坚果"),
      number("3", "您每天大约喝多少杯水？", "杯", [0, 5, 20]),
      typed("bodyShape", "4", "方便的话，请上传两张体型照"),
      typed("shortText", "5", "最难坚持的一餐是哪一餐？"),
    ],
  },
  {
    id: "survey-3",
    name: "体质与作息调查",
    code: "PreSale",
    figures: { age: "1", height: "2", weight: "3", profession: "4" },
    groups: [{ groupName: "作息", keywords: { 5: "入睡时间", 6: "夜宵" } }],
    items: [
      number("1", "您的年龄是？", "岁", [16, 30, 80]),
      number("2", "您的身高是多少？", "cm", [120, 163, 220]),
      number("3", "您现在的体重是多少？", "kg", [30, 60, 200]),
      typed("shortText", "4", "您的职业是？"),
      choice("single", "5", "您一般几点睡？", "十一点前", "十二点左右", "一点以后"),
      choice("single", "6", "您吃夜宵吗？", "不吃", "偶尔", "几乎每天"),
    ],
  },
];

/**
 * The code must equal the constant in the answering code, which fills in last answers and insists
 * on texts for this survey alone. The last option of question 2, 其他食物, gets the id 2-5 and wants a
 * text.
 */
const newbie = (): StoredSurvey => ({
  id: "survey-newbie",
  name: "新手饮食运动调查",
  code: "BodyInfoX",
  items: [
    choice("single", "1", "您平时的活动量怎么样？", "久坐", "经常走动", "体力劳动"),
    choice("multi", "2", "您对哪些食物过敏？", "没有", "海鲜", "牛奶", "坚果", "其他食物"),
    number("3", "您希望每周减多少？", "斤", [1, 2, 4]),
    typed("longText", "4", "请描述您平常一天的饮食"),
  ],
});

/**
 * One topic a week makes weeks 1 to 12. Weeks 4, 8 and 12 also ask for body pictures as question
 * 3; the others go from 2 straight to 4, so the closing question has the same id in all of them.
 */
const topics = "早餐 外卖 喝水 睡眠 加餐 聚餐 走路 蔬菜 情绪 平台期 节假日 毕业前".split(" ");

/** What members are asked in the course of their service. */
const followUps = (): StoredSurvey[] =>
  topics.map((topic, place) => ({
    id: `follow-up-${place + 1}`,
    name: `第${place + 1}周回访：${topic}`,
    code: "FollowUp",
    items: [
      choice("single", "1", `这周的${topic}做得怎么样？`, "很好", "一般", "还需要努力"),
      choice("multi", "2", "是什么帮到了您？", "教练的提醒", "打卡", "家人支持", "其他原因"),
      ...(place % 4 === 3 ? [typed("bodyShape", "3", "请上传本周的体型照")] : []),
      typed("longText", "4", "下周想先改变什么？"),
    ],
  }));

/**
 * The pre-sales surveys stay in front because the made answers take the first two by place.
 */
export const surveys = shared((): StoredSurvey[] => [...preSales(), newbie(), ...followUps()]);

/**
 * Gives undefined for an unknown id, which callers have to handle.
 */
export const surveyWith = (id: string) => surveys().find((survey) => survey.id === id);
