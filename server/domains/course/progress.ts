/*
 * Keeps how far each member is in the course and marks the quizzes. Progress is made on first
 * need, filled in for the sample accounts and empty for others, and is then changed in place by
 * the handlers and by exams. A lesson is done once it is both watched and passed; the course is
 * done once all lessons and tasks are.
 */
import dayjs, { type Dayjs } from "dayjs";
import { each } from "../../records";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { isRight } from "../study/questions";
import { lessons, type StoredLesson, tasks } from "./contents";

/** Points that a lesson's quiz takes. */
const PASS = 60;

export interface Exam {
  /** By the question's id. */
  answers: Map<string, string[]>;
  score: number;
  at: Dayjs;
}

interface Progress {
  isEnrolled: boolean;
  watched: Set<string>;
  /**
   * Lessons passed at least once. A worse try later replaces the exam but takes nothing out of
   * here.
   */
  passed: Set<string>;
  /** The last of each lesson. */
  exams: Map<string, Exam>;
  /** How many tasks are done. */
  tasksDone: number;
}

/** Lessons and tasks that the enrolled sample accounts have finished. */
const finishedBefore: Record<string, [lessons: number, tasks: number] | undefined> = {
  1004: [6, 2],
  1005: [7, 2],
  1006: [3, 1],
};

/**
 * Questions without an answer stay in the divisor, so skipping one costs as much as a wrong
 * answer. With four questions, three right give 75 and pass, two give 50 and don't.
 */
const examOf = ({ questions }: StoredLesson, answers: Exam["answers"], at: Dayjs): Exam => {
  const right = questions.filter((question) => isRight(question, answers.get(question.id)));
  return { answers, at, score: Math.round((100 * right.length) / questions.length) };
};

/**
 * Sample accounts get full marks for their finished lessons, since the right answers are handed in
 * for them. Account 1006 has three, dated 40, 35 and 30 days back.
 */
export const progressOf = each((member: Member): Progress => {
  const [lessonsDone, tasksDone] = finishedBefore[member.id] ?? [0, 0];
  const done = lessons.slice(0, lessonsDone);
  const ids = done.map(({ id }) => id);
  const answersTo = ({ questions }: StoredLesson) =>
    new Map(questions.map(({ id, right }) => [id, right] as const));
  return {
    isEnrolled: member.id in finishedBefore,
    watched: new Set(ids),
    passed: new Set(ids),
    exams: new Map(
      done.map((lesson, place) => [
        lesson.id,
        examOf(lesson, answersTo(lesson), dayjs().subtract(40 - 5 * place, "day")),
      ]),
    ),
    tasksDone,
  };
});

export function enrolled(member: Member): Progress {
  const progress = progressOf(member);
  if (!progress.isEnrolled) throw refuse("报名后才能学习");
  return progress;
}

export function lessonWith(id: string): StoredLesson {
  const lesson = lessons.find((one) => one.id === id);
  if (!lesson) throw refuse("课程不存在");
  return lesson;
}

export const isLessonDone = ({ watched, passed }: Progress, { id }: StoredLesson) =>
  watched.has(id) && passed.has(id);

export const isCourseDone = (progress: Progress) =>
  progress.tasksDone >= tasks.length && lessons.every((lesson) => isLessonDone(progress, lesson));

/**
 * Throws before anything is stored if the member isn't enrolled.
 */
export function takeExam(member: Member, lesson: StoredLesson, answers: Exam["answers"]): Exam {
  const { exams, passed } = enrolled(member);
  const exam = examOf(lesson, answers, dayjs());
  exams.set(lesson.id, exam);
  if (exam.score >= PASS) passed.add(lesson.id);
  return exam;
}
