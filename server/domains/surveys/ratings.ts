/*
 * Asks members how satisfied they are with their dietitian, keeps one rating for each and reads it
 * back as a score and as texts. An answer is judged by the place of its option among the levels,
 * and both readers find that place through the same lookup. Handing in a rating also ends the
 * notice for it and rewards the member.
 */
import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { SatisfactionAnswer, SurveyQuestion } from "@/types/survey";
import { on } from "../../api";
import { timeText } from "../../history";
import { each } from "../../records";
import { refuse } from "../../refusal";
import { hasDietitian } from "../members";
import { endNotice } from "../notices";
import { rewardAnswers } from "../rewards";
import { choice, typed } from "./questions";

const CODE = "Satisfaction";
export const SURVEY_ID = "satisfaction";

/**
 * Best first: scoreOf takes off 20 points for each step down, so reordering these would change the
 * scores of ratings already stored.
 */
const levels = ["非常满意", "满意", "一般", "不满意", "非常不满意"];

const rated = (id: number, name: string, desc: string): SurveyQuestion => ({
  ...choice("single", String(id), name, ...levels),
  showOrder: id,
  desc,
});

export const questions: SurveyQuestion[] = [
  rated(1, "您对营养师的专业能力满意吗？", "包括饮食建议、答疑和方案调整"),
  rated(2, "您对营养师的回复速度满意吗？", "以工作时间内的回复为准"),
  rated(3, "您对营养师的服务态度满意吗？", "是否耐心、尊重您的习惯"),
  {
    ...typed("longText", "4", "您希望营养师在哪些方面做得更好？"),
    showOrder: 4,
    desc: "选填，您的建议只用于改进服务",
  },
];

interface Rating {
  id: string;
  items: SatisfactionAnswer[];
  at: string;
}

/** One of each member: a second takes the place of the first. */
export const ratings = each((): Rating[] => []);

/**
 * Gives -1 for a question without options, a missing answer or an option id it does not know.
 */
const placeOf = ({ items }: SurveyQuestion, answer: SatisfactionAnswer | undefined) =>
  (items ?? []).findIndex(({ id }) => id === answer?.optionItem?.[0]?.questionItemId);

/** Out of 100, over the answered choices. */
export function scoreOf({ items }: Rating): number {
  // The text question and unanswered ones have place -1 and are left out, so they do not pull the
  // average down. Options 1-1 and 2-3 give 100 and 60, hence 80. With no choice at all, 0 is
  // divided by 1 and the score is 0.
  const places = questions
    .map((question) =>
      placeOf(
        question,
        items.find(({ itemId }) => itemId === question.id),
      ),
    )
    .filter((place) => place >= 0);
  const points = places.map((place) => 100 - 20 * place);
  return Math.round(points.reduce((sum, one) => sum + one, 0) / (points.length || 1));
}

export const contentOf = ({ items }: Rating, question: SurveyQuestion): string[] => {
  const answer = items.find(({ itemId }) => itemId === question.id);
  // Place -1 finds no option, so the typed text is used; an empty text is filtered out and leaves
  // an empty list.
  return [question.items?.[placeOf(question, answer)]?.name ?? answer?.answeredValue ?? ""].filter(
    Boolean,
  );
};

export const handlers = [
  on($baseUrl.getSatisfactionSurvey).forMember(({ data }) => {
    if (data.code !== CODE) throw refuse("问卷不存在");
    return { id: SURVEY_ID, items: questions };
  }),

  on($baseUrl.addSatisfactionSurvey).forMember(({ member, data }) => {
    if (data.surveyId !== SURVEY_ID) throw refuse("问卷不存在");
    if (!hasDietitian(member)) throw refuse("您还没有专属营养师");
    // On an empty list splice simply inserts, otherwise it replaces the one rating, both within
    // the member's own array. Questions left out are accepted.
    ratings(member).splice(0, 1, { id: randomUUID(), items: data.items, at: timeText(dayjs()) });
    // The notice is ended by the survey's code, not by its id.
    endNotice(member, CODE);
    rewardAnswers(member, SURVEY_ID);
  }),
];
