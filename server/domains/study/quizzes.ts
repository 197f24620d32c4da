/*
 * Runs the quiz of a level. The client reads questions one at a time with toExam, stores each
 * choice with choiceOption, hands all in with submitAnswer and reads the result with
 * viewAnswerCard. Choices and results live in the progress record, and watchedLevel guards the
 * first three steps, so the level must be open and its film watched. reAnswer starts another
 * round.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { AnswerSheet, QuizQuestion } from "@/types/study";
import { on } from "../../api";
import { timeText } from "../../history";
import { pageOf } from "../../lists";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { type Level, levels, ROOKIE_LEVELS } from "./levels";
import { levelWith, openLevel, progressOf, submit } from "./progress";
import { isRight, letterAt } from "./questions";

function watchedLevel(member: Member, id: string): Level {
  const level = openLevel(member, id);
  if (!progressOf(member, level).hasWatched) throw refuse("请先观看学习视频");
  return level;
}

/** The right answers come only with what has been handed in. */
function examOf(member: Member, level: Level): QuizQuestion[] {
  const { submitted } = progressOf(member, level);
  return level.questions.map((question, sort) => {
    // Shows only what was handed in; choices stored since then, or before a first submission,
    // don't appear.
    const chosen = submitted?.answers.get(question.id) ?? null;
    return {
      id: question.id,
      levelId: level.id,
      questionContent: question.content,
      oneOrMany: question.right.length > 1,
      options: question.options.map((content, place) => ({ option: letterAt(place), content })),
      rightAnswer: submitted ? question.right : [],
      userAnswer: chosen,
      passStatus: chosen !== null && isRight(question, chosen),
      sort,
    };
  });
}

function answerSheet(member: Member, level: Level): AnswerSheet {
  const { submitted } = progressOf(member, level);
  if (!submitted) throw refuse("还没有提交答案");
  // Judged again from the submitted copy at each reading, so nothing but the answers has to be
  // stored.
  const list = level.questions.map((question) => ({
    isRight: isRight(question, submitted.answers.get(question.id)),
  }));
  const rightCount = list.filter((one) => one.isRight).length;
  // Counts from 1. Levels 1 to 7 report their own number as rookieLevelIndex, and level 8 onwards
  // reports -1.
  const index = levels().indexOf(level) + 1;
  return {
    score: Math.round((100 * rightCount) / list.length),
    isPass: rightCount === list.length,
    rightCount,
    wrongCount: list.length - rightCount,
    useTime: submitted.duration,
    submitTime: timeText(submitted.at),
    list,
    isLessonLastLevel: index === levels().length,
    rookieLevelIndex: index <= ROOKIE_LEVELS ? index : -1,
    rookieLevelCount: ROOKIE_LEVELS,
  };
}

export const handlers = [
  on($baseUrl.theTitleDetails).forMember(({ data }) => {
    const { questions, finishPercentage } = levelWith(data.levelId);
    return { count: questions.length, finishPercentage };
  }),

  on($baseUrl.toExam).forMember(({ member, data }) =>
    pageOf(examOf(member, watchedLevel(member, data.levelId)), data.pageIndex, 1),
  ),

  on($baseUrl.choiceOption).forMember(({ member, data }) => {
    const level = watchedLevel(member, data.levelId);
    const question = level.questions.find(({ id }) => id === data.questionId);
    // Only ids of this level's questions get into the answers, so another level's id is refused.
    if (!question) throw refuse("题目不存在");
    // Replaces an earlier choice for the same question. Nothing is judged until submitAnswer.
    progressOf(member, level).answers.set(question.id, data.choiceOptions);
  }),

  on($baseUrl.submitAnswer).forMember(({ member, data }) => {
    // Text that isn't a number becomes 0, as does a negative value, and 30.9 becomes 30.
    const duration = Math.max(0, Math.trunc(Number(data.duration)) || 0);
    submit(member, watchedLevel(member, data.levelId), duration);
  }),

  on($baseUrl.viewAnswerCard).forMember(({ member, data }) =>
    answerSheet(member, levelWith(data.levelId)),
  ),

  on($baseUrl.reAnswer).forMember(({ member, data }) => {
    // Leaves hasWatched and passedAt alone, so the film needn't be watched again and the next
    // level stays open.
    const progress = progressOf(member, levelWith(data.levelId));
    progress.answers.clear();
    progress.submitted = undefined;
  }),

  on($baseUrl.getNextLevelId).forMember(({ data }) => {
    // Gives the id even if that level is still locked; the lock is checked when it is played or
    // answered. After the last level the index runs past the end and yields undefined.
    const next = levels()[levels().indexOf(levelWith(data.levelId)) + 1];
    if (!next) throw refuse("已经是最后一关了");
    return next.id;
  }),
];
