/*
 * Puts stored survey answers into the forms their readers get: questions with their options
 * marked, short lists of texts, and a card with body figures and grouped keywords.
 * answeredQuestions joins survey and result by question id in the survey's order, and both the
 * lists and the groups of the card are built from its output. The figures are read from the raw
 * result instead. A sex or age that the survey lacks is taken from the person who answered.
 */
import dayjs from "dayjs";
import type {
  AnsweredDetail,
  AnsweredOption,
  AnsweredQuestion,
  BodyInfo,
  SpecialAnswer,
  SpecialItem,
  SpecialResult,
  SurveyAnswerItem,
  SurveyQuestion,
} from "@/types/survey";
import { bodyMassIndex } from "../bodyMassIndex";
import { answererOf, type StoredResult } from "./results";
import type { StoredSurvey } from "./seeds";

/** Answers as their readers see them. */

const answerTo = (items: SurveyAnswerItem[], questionId: string | undefined) =>
  items.find(({ itemId }) => itemId === questionId);

/**
 * An option counts as chosen once the answer lists its id, with or without a text.
 */
const optionsOf = ({ items }: SurveyQuestion, answer: SurveyAnswerItem | undefined) =>
  (items ?? []).map(({ id, name, hasCustomeValue }): AnsweredOption => {
    const chosen = answer?.optionItem.find(({ questionItemId }) => questionItemId === id);
    const answeredValue = chosen?.answeredValue ?? "";
    return { name, isChoice: chosen !== undefined, hasCustomeValue, answeredValue };
  });

export const answeredQuestions = (
  survey: StoredSurvey,
  { items }: StoredResult,
): AnsweredQuestion[] =>
  survey.items.map((question) => {
    const answer = answerTo(items, question.id);
    return {
      questionId: question.id,
      name: question.name,
      type: question.type,
      answeredValue: answer?.answeredValue ?? "",
      items: question.items && optionsOf(question, answer),
    };
  });

const textOf = ({ name, answeredValue }: AnsweredOption) =>
  answeredValue ? `${name}:${answeredValue}` : name;

export const answeredDetails = (survey: StoredSurvey, result: StoredResult): AnsweredDetail[] =>
  answeredQuestions(survey, result).map(({ questionId, name, type, answeredValue, items }) => {
    const value = String(answeredValue ?? "");
    // A bodyShape answer holds its picture paths in one string parted by commas, so two pictures
    // become two entries.
    const typed = type === "bodyShape" ? value.split(",") : [value];
    // For typed questions items is null, which leaves chosen undefined and lets the typed value
    // through. A choice with nothing selected gives an empty array instead, and so stays empty.
    const chosen = items?.filter(({ isChoice }) => isChoice).map(textOf);
    return { questionId, name, type, choiceContent: (chosen ?? typed).filter(Boolean) };
  });

/** What a consultant should ask about. */
const worrying = ["几乎不运动", "节食", "喝减肥茶", "一点以后", "几乎每天"];
const PLAIN = "#000000";

/**
 * Colours go by the exact option name, so rewording such an option in the surveys loses its red.
 */
const answer = ({ name, answeredValue }: AnsweredOption): SpecialAnswer => ({
  name,
  answeredValue,
  color: worrying.includes(name) ? "#FF2F2F" : PLAIN,
});

/**
 * A multi question gives type 1 and a list. The others give one answer, with type 2 for body
 * pictures and 0 for the rest; an unanswered single choice falls back to a plain answer with an
 * empty name.
 */
function specialItem(keyword: string, question: AnsweredQuestion): SpecialItem {
  const chosen = (question.items ?? []).filter(({ isChoice }) => isChoice).map(answer);
  if (question.type === "multi") return { keyword, type: 1, multiAnswer: chosen };
  const typed = { name: String(question.answeredValue ?? ""), color: PLAIN, answeredValue: "" };
  return { keyword, type: question.type === "bodyShape" ? 2 : 0, answer: chosen[0] ?? typed };
}

export function specialResult(survey: StoredSurvey, result: StoredResult): SpecialResult {
  const questions = answeredQuestions(survey, result);
  const groupList = (survey.groups ?? []).map(({ groupName, keywords }) => ({
    groupName,
    itemList: questions.flatMap((question) => {
      // Questions without a keyword in this group are skipped. In survey-1 the questions 1 to 3
      // are in no group, as bodyInfo shows their answers.
      const keyword = keywords[question.questionId];
      return keyword ? [specialItem(keyword, question)] : [];
    }),
  }));
  return { bodyInfo: bodyInfo(survey, result), groupList };
}

function bodyInfo({ figures, name }: StoredSurvey, result: StoredResult): BodyInfo {
  const valueOf = (id: string | undefined) => answerTo(result.items, id)?.answeredValue ?? "";
  const person = answererOf(result.userId);
  // A missing answer reads as an empty text, which Number turns into 0.
  const height = Number(valueOf(figures?.height));
  const weight = Number(valueOf(figures?.weight));
  const { value, label } = bodyMassIndex(weight, height);
  // Multiplies the BMI by the squared height in metres: at 159 cm, 18.5 and 23.9 give 46.8~60.4kg.
  // A height of 0 leaves the range empty.
  const weightAt = (bmi: number) => (bmi * (height / 100) ** 2).toFixed(1);
  // An option id ending in -2, which is 男 in survey-1, becomes 1 and the other 0, so the order of
  // those options matters. With none chosen, the person's own sex is used.
  const sex = answerTo(result.items, figures?.sex)?.optionItem[0]?.questionItemId;
  return {
    tagName: name,
    nickName: person?.nickName ?? "已注销用户",
    sex: sex ? Number(sex.endsWith("-2")) : (person?.sex ?? 0),
    period: result.createTime.slice(0, 10),
    age: Number(valueOf(figures?.age)) || dayjs().diff(person?.birthday || dayjs(), "year"),
    height,
    weight,
    bmi: value,
    bmiBodyState: label,
    normalWeightRange: height ? `${weightAt(18.5)}~${weightAt(23.9)}kg` : "",
    profession: valueOf(figures?.profession),
  };
}
