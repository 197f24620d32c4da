/*
 * Holds each member's progress as a map from level id to what they watched, chose, handed in and
 * passed, and derives from it which levels are open. Levels open in a chain: submit sets passedAt,
 * and isOpen looks for it on the level before. Callers change the object that progressOf returns
 * in place, so nothing has to be saved back. The sample accounts start with a run of levels
 * already passed.
 */
import dayjs, { type Dayjs } from "dayjs";
import type { TaskProgress } from "@/types/taskProgress";
import { each } from "../../records";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { FREE_LEVELS, type Level, levels } from "./levels";
import { isRight } from "./questions";

type Answers = Map<string, string[]>;

interface Progress {
  hasWatched: boolean;
  /** By the question's id, for the next submission. */
  answers: Answers;
  /**
   * Unset until the first submission and again after reAnswer, while passedAt outlives both.
   */
  submitted?: { answers: Answers; duration: number; at: Dayjs };
  passedAt?: Dayjs;
}

/** How many levels the sample accounts have passed. */
const passedBefore: Record<string, number> = { 1001: 1, 1003: 93, 1004: 23, 1005: 94 };

const untouched = (): Progress => ({ hasWatched: false, answers: new Map() });

function passed(level: Level, daysAgo: number): Progress {
  const answers = new Map(level.questions.map(({ id, right }) => [id, right] as const));
  const at = dayjs().subtract(daysAgo, "day");
  return { hasWatched: true, answers, submitted: { answers, duration: 95, at }, passedAt: at };
}

const progressByLevel = each((member: Member): Map<string, Progress> => {
  const count = passedBefore[member.id] ?? 0;
  // Spreads the passes one per day, the latest yesterday: with a count of 23, the first level was
  // passed 23 days ago and the 23rd one day ago. A count of 0 gives an empty map.
  return new Map(
    levels()
      .slice(0, count)
      .map((level, place) => [level.id, passed(level, count - place)]),
  );
});

/**
 * Creates and stores a record on first use, so even a read through it leaves an entry behind.
 * hasPassed and the lists below look into the map directly and create nothing.
 */
export function progressOf(member: Member, level: Level): Progress {
  const known = progressByLevel(member).get(level.id);
  if (known) return known;
  const made = untouched();
  progressByLevel(member).set(level.id, made);
  return made;
}

export const hasPassed = (member: Member, level: Level) =>
  progressByLevel(member).get(level.id)?.passedAt !== undefined;

/** The newest last. */
export const passedLevels = (member: Member) =>
  levels().flatMap((level) => {
    const at = progressByLevel(member).get(level.id)?.passedAt;
    return at ? [{ level, at }] : [];
  });

/** What was handed in last of each level, with its score. */
export const submittedLevels = (member: Member) =>
  levels().flatMap((level) => {
    const submitted = progressByLevel(member).get(level.id)?.submitted;
    if (!submitted) return [];
    const right = level.questions.filter((one) => isRight(one, submitted.answers.get(one.id)));
    // Rounds to whole points: two right out of three give 67.
    return [{ level, submitted, score: Math.round((100 * right.length) / level.questions.length) }];
  });

/** Each level opens with the one before it, and most only for members. */
export function isOpen(member: Member | undefined, level: Level): boolean {
  const place = levels().indexOf(level);
  if (!member) return place === 0;
  // Comes before the chain, so passing the second level doesn't open the third for vipType 1.
  if (member.vipType === 1 && place >= FREE_LEVELS) return false;
  const before = levels()[place - 1];
  // The first level has none before it and is open. A level already passed stays open even if the
  // one before it isn't passed.
  return !before || hasPassed(member, before) || hasPassed(member, level);
}

export function levelWith(id: string): Level {
  const level = levels().find((one) => one.id === id);
  if (!level) throw refuse("关卡不存在");
  return level;
}

export function openLevel(member: Member, id: string): Level {
  const level = levelWith(id);
  if (!isOpen(member, level)) throw refuse("本关未解锁");
  return level;
}

/** Hands in what was answered; 100 points pass the level for good. */
export function submit(member: Member, level: Level, duration: number) {
  const progress = progressOf(member, level);
  const { answers } = progress;
  // Refuses before anything is written, so an incomplete attempt leaves the previous submission as
  // it was.
  if (level.questions.some(({ id }) => !answers.get(id)?.length)) throw refuse("还有题目没有作答");
  // Copies the map, because later choices go on changing progress.answers and must not alter what
  // was handed in.
  progress.submitted = { answers: new Map(answers), duration, at: dayjs() };
  if (level.questions.every((question) => isRight(question, answers.get(question.id)))) {
    // Keeps the date of the first pass; a later, worse submission doesn't take the pass away.
    progress.passedAt ??= dayjs();
  }
}

export const forget = (member: Member) => progressByLevel(member).clear();

export function studyProgress(member: Member): TaskProgress["studyInfo"] {
  const passed = passedLevels(member);
  return {
    isTodayClockIn: passed.some(({ at }) => at.isSame(dayjs(), "day")),
    studyNumber: passed.length,
    levelNumber: levels().length,
    message: "每天五分钟，学会吃得聪明",
  };
}
