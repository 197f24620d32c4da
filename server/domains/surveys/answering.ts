import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { SurveyAnswerItem } from "@/types/survey";
import { on } from "../../api";
import { timeText } from "../../history";
import { refuse } from "../../refusal";
import { sharerOf } from "../shares";
import { surveyResults, surveys } from "./seeds";

const isFilled = (answer: SurveyAnswerItem | undefined) =>
  Boolean(answer && (answer.answeredValue || answer.optionItem.length > 0));

export const handlers = [
  on($baseUrl.getNewbieQuestionnaire).forMember(({ data }) => {
    const survey = surveys().find(({ id, code }) =>
      data.surveyId ? id === data.surveyId : code === data.code,
    );
    if (!survey) throw refuse("问卷不存在");
    return { id: survey.id, items: survey.items };
  }),

  on($baseUrl.addSurveyResult).forMember(({ member, data }) => {
    const survey = surveys().find(({ id }) => id === data.surveyId);
    if (!survey) throw refuse("问卷不存在");
    const isMissing = ({ id }: { id: string }) =>
      !isFilled(data.items.find(({ itemId }) => itemId === id));
    const missing = survey.items.find(isMissing);
    if (missing) throw refuse(`请回答“${missing.name}”`);
    surveyResults().unshift({
      id: randomUUID(),
      surveyId: survey.id,
      userId: member.id,
      sharerId: sharerOf(data.recommendId ?? "", survey.id),
      items: data.items,
      createTime: timeText(dayjs()),
    });
  }),
];
