import type { QuizQuestion } from "@/types/study";

export type QuizMode = "quiz" | "review";

/** The buttons under a question, by its number. */
export function buttonsOf(pageIndex: number, total: number, mode: QuizMode) {
  const isLast = pageIndex >= total;
  return {
    hasPrevious: pageIndex > 1,
    hasNext: !isLast,
    hasSubmit: isLast && total > 0 && mode === "quiz",
  };
}

/** How a review paints each option: the right ones, and what else was chosen. */
export function marksOf({
  rightAnswer,
  userAnswer,
}: QuizQuestion): Record<string, "right" | "wrong"> {
  const right = rightAnswer ?? [];
  const wrong = (userAnswer ?? []).filter((option) => !right.includes(option));
  return Object.fromEntries([
    ...right.map((option) => [option, "right"] as const),
    ...wrong.map((option) => [option, "wrong"] as const),
  ]);
}
