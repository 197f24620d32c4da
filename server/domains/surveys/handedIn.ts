/*
 * Lists what a member has handed in, be it surveys, quizzes or a rating of the service, and shows
 * the answers on one such sheet. Each kind has a function that brings its records into one common
 * shape, so searching, sorting and paging need not know the kind. The sheets are gathered anew on
 * each request, for the asking member alone.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { AnsweredDetail, AnsweredKind } from "@/types/survey";
import { on } from "../../api";
import { timeText } from "../../history";
import { matching, pageOf } from "../../lists";
import { refuse } from "../../refusal";
import { lessons } from "../course/contents";
import { progressOf } from "../course/progress";
import type { Member } from "../members";
import { levelName } from "../study/levels";
import { submittedLevels } from "../study/progress";
import { letterAt, type Question } from "../study/questions";
import { contentOf, questions, ratings, scoreOf } from "./ratings";
import { answeredDetails } from "./reading";
import { surveyResults } from "./results";
import { surveyWith } from "./seeds";

/**
 * The id is that of the survey result, level, lesson or rating behind the sheet. getSurveyDetail
 * searches all kinds by id alone, so ids must not clash between kinds. Surveys carry no score.
 */
interface HandedIn {
  id: string;
  name: string;
  at: string;
  score?: number;
  questions: AnsweredDetail[];
}

const surveysOf = (member: Member): HandedIn[] =>
  surveyResults().flatMap((result) => {
    const survey = surveyWith(result.surveyId);
    // Results of other members and those whose survey is not found both drop out.
    if (!survey || result.userId !== member.id) return [];
    const { id, createTime } = result;
    return { id, name: survey.name, at: createTime, questions: answeredDetails(survey, result) };
  });

/**
 * Answers are kept as letters and turned back into texts such as "B. ..." here. The texts follow
 * the order of the options, not the order of choosing. A question without an answer gets an empty
 * list.
 */
const quizDetail = (
  { id, content, options, right }: Question,
  chosen: string[] = [],
): AnsweredDetail => ({
  questionId: id,
  name: content,
  type: right.length > 1 ? "multi" : "single",
  choiceContent: options.flatMap((option, place) =>
    chosen.includes(letterAt(place)) ? [`${letterAt(place)}. ${option}`] : [],
  ),
});

function quizzesOf(member: Member): HandedIn[] {
  // Class levels and course lessons are brought to the same four fields, with the score inside
  // exam, so that one mapping can finish both.
  const ofClass = submittedLevels(member).map(({ level, score, submitted }) => ({
    ...{ id: level.id, name: levelName(level), questions: level.questions },
    exam: { ...submitted, score },
  }));
  const ofCourse = lessons.flatMap(({ id, name, questions }) => {
    // A lesson whose exam this member has not taken yields nothing.
    const exam = progressOf(member).exams.get(id);
    return exam ? [{ id, name: `家庭营养师：${name}`, questions, exam }] : [];
  });
  return [...ofClass, ...ofCourse].map(({ id, name, questions, exam }) => ({
    ...{ id, name, at: timeText(exam.at), score: exam.score },
    questions: questions.map((question) => quizDetail(question, exam.answers.get(question.id))),
  }));
}

const ratingsOf = (member: Member): HandedIn[] =>
  ratings(member).map((rating) => ({
    id: rating.id,
    name: "客户满意度调查",
    at: rating.at,
    score: scoreOf(rating),
    questions: questions.map((question) => ({
      questionId: question.id,
      name: question.name,
      type: question.type,
      choiceContent: contentOf(rating, question),
    })),
  }));

const kinds: Record<AnsweredKind, (member: Member) => HandedIn[]> = {
  0: surveysOf,
  1: quizzesOf,
  2: ratingsOf,
};

export const handlers = [
  on($baseUrl.questionnaire).forAnyone(({ member, data }) => {
    // The index arrives as text and is compared as text. An unknown one leaves kind undefined and
    // the list empty; the test against undefined matters because kind 0 is falsy.
    const kind = ([0, 1, 2] as const).find((known) => String(known) === data.index);
    const all = member && kind !== undefined ? kinds[kind](member) : [];
    // The times are compared as text, so timeText must write them in a form whose text order is
    // their time order.
    const rows = matching(all, data.surveyName, ({ name }) => [name])
      .toSorted((a, b) => b.at.localeCompare(a.at))
      .map(({ id, name, at, score, questions }) => ({
        ...{ id, name, score },
        toPicCount: questions.length,
        updateTime: at,
      }));
    return pageOf(rows, data.pageIndex, data.pageSize);
  }),

  on($baseUrl.getSurveyDetail).forMember(({ member, data }) => {
    // Only the asker's own sheets are searched, so the id of another member's survey result is
    // refused like an unknown one.
    const all = Object.values(kinds).flatMap((of) => of(member));
    const found = all.find(({ id }) => id === data.surveyResultId);
    if (!found) throw refuse("答卷不存在");
    return found.questions;
  }),
];
