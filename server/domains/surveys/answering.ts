/*
 * Hands out surveys to members and takes in their answers. A survey is looked up by id or code,
 * and the newcomers' one comes back with the member's last answers filled in. Submitted answers
 * pass all checks before anything is stored. They then go to the head of the shared results, where
 * the next lookup meets them first, and the member is rewarded last.
 */
import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { Survey, SurveyAnswerItem, SurveyQuestion } from "@/types/survey";
import { on } from "../../api";
import { timeText } from "../../history";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { rewardAnswers } from "../rewards";
import { sharerOf } from "../shares";
import { surveyResults } from "./results";
import { type StoredSurvey, surveys, surveyWith } from "./seeds";

const NEWBIE = "BodyInfoX";

/**
 * A text or at least one chosen option will do, whatever the question's type. The text "0" counts,
 * since only an empty string is falsy.
 */
const isFilled = (answer: SurveyAnswerItem | undefined) =>
  Boolean(answer && (answer.answeredValue || answer.optionItem.length > 0));

function surveyFor(member: Member, query: { code?: string; surveyId?: string }): Survey {
  // An id wins over a code. A code gives the first survey that bears it, so PreSale alone leads to
  // survey-1.
  const survey = query.surveyId
    ? surveyWith(query.surveyId)
    : surveys().find(({ code }) => code === query.code);
  if (!survey) throw refuse("问卷不存在");
  const { id, items } = survey;
  return { id, items: survey.code === NEWBIE ? withLastAnswers(member, survey) : items };
}

function withLastAnswers(member: Member, { id, items }: StoredSurvey): SurveyQuestion[] {
  // Results stand newest first, so the first match is the latest. Question ids such as 1 recur in
  // other surveys, hence the check of surveyId.
  const last = surveyResults().find((one) => one.surveyId === id && one.userId === member.id);
  // The questions are shared by all members, so copies are filled in; marking the originals would
  // show one member's choices to others. Without an earlier answer the options come back
  // unselected and the values null.
  return items.map((question) => {
    const answer = last?.items.find(({ itemId }) => itemId === question.id);
    const options = question.items?.map((option) => {
      const chosen = answer?.optionItem.find(({ questionItemId }) => questionItemId === option.id);
      return { ...option, isSelect: Boolean(chosen), otherValue: chosen?.answeredValue ?? null };
    });
    return { ...question, answeredValue: answer?.answeredValue ?? null, items: options ?? null };
  });
}

/** Chosen options that want a text and have none. */
const withoutText = ({ items }: StoredSurvey, answers: SurveyAnswerItem[]): string[] =>
  items.flatMap((question) =>
    (question.items ?? [])
      .filter(({ id, hasCustomeValue }) => {
        // If 2-5 is chosen with an empty text, 其他食物 is reported; an option that was not chosen is
        // passed over.
        const chosen = answers
          .find(({ itemId }) => itemId === question.id)
          ?.optionItem.find(({ questionItemId }) => questionItemId === id);
        return hasCustomeValue && chosen && !chosen.answeredValue;
      })
      .map(({ name }) => name),
  );

export const handlers = [
  on($baseUrl.getNewbieQuestionnaire).forMember(({ member, data }) => surveyFor(member, data)),
  on($baseUrl.getPreSalesSurvey).forMember(({ member, data }) => surveyFor(member, data)),

  on($baseUrl.addSurveyResult).forMember(({ member, data }) => {
    const survey = surveyWith(data.surveyId);
    if (!survey) throw refuse("问卷不存在");
    const isMissing = ({ id }: { id: string }) =>
      !isFilled(data.items.find(({ itemId }) => itemId === id));
    const missing = survey.items.find(isMissing);
    if (missing) throw refuse(`请回答“${missing.name}”`);
    // Just the newcomers' survey insists on these texts; elsewhere an option such as 其他方法 may be
    // chosen without one.
    const noFilled = survey.code === NEWBIE ? withoutText(survey, data.items) : [];
    if (noFilled.length > 0) throw refuse({ message: "以下选项还没有填写内容", noFilled });
    // Adding at the head keeps the newest first, which withLastAnswers relies on.
    surveyResults().unshift({
      id: randomUUID(),
      surveyId: survey.id,
      userId: member.id,
      sharerId: sharerOf(data.recommendId ?? "", survey.id),
      items: data.items,
      createTime: timeText(dayjs()),
    });
    rewardAnswers(member, survey.id);
  }),
];
