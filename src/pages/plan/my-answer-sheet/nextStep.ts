import type { AnswerSheet } from "@/types/study";

export type NextStep = "redo" | "join" | "home" | "class" | "next";

/** How far whoever isn't a member gets. */
const FREE_LEVELS = 2;

interface Viewer {
  userType: number | undefined;
  isFinishGuide: boolean;
}

const isAllRight = ({ wrongCount }: AnswerSheet) => wrongCount <= 0;

const endsEntryCourse = (
  { rookieLevelIndex, rookieLevelCount }: AnswerSheet,
  { isFinishGuide }: Viewer,
) => !isFinishGuide && rookieLevelIndex === rookieLevelCount;

/** Where the main button of an answer card leads. */
export function nextStep(card: AnswerSheet, viewer: Viewer): NextStep {
  if (!isAllRight(card)) return "redo";
  if (viewer.userType === 1 && card.rookieLevelIndex >= FREE_LEVELS) return "join";
  if (endsEntryCourse(card, viewer)) return "home";
  return card.isLessonLastLevel ? "class" : "next";
}

/** What it says: nothing of a membership. */
export function nextLabel(card: AnswerSheet, viewer: Viewer): string {
  if (!isAllRight(card)) return "重新答题";
  if (endsEntryCourse(card, viewer)) return "提交";
  return card.isLessonLastLevel ? "完成" : "下一关";
}
