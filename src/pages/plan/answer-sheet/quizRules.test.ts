import { expect, test } from "vitest";
import type { QuizQuestion } from "@/types/study";
import { buttonsOf, marksOf, type QuizMode } from "./quizRules";

test.each<[pageIndex: number, total: number, mode: QuizMode, buttons: string]>([
  [1, 3, "quiz", "next"],
  [2, 3, "quiz", "previous next"],
  [3, 3, "quiz", "previous submit"],
  [1, 1, "quiz", "submit"],
  [3, 3, "review", "previous"],
  [1, 1, "review", ""],
  [1, 0, "quiz", ""],
])("question %i of %i, %s: %s", (pageIndex, total, mode, buttons) => {
  const { hasPrevious, hasNext, hasSubmit } = buttonsOf(pageIndex, total, mode);
  const shown = [hasPrevious && "previous", hasNext && "next", hasSubmit && "submit"];
  expect(shown.filter(Boolean).join(" ")).toBe(buttons);
});

test.each([
  ["A", "B", { A: "right", B: "wrong" }],
  ["AB", "AC", { A: "right", B: "right", C: "wrong" }],
  ["AB", null, { A: "right", B: "right" }],
])("a review of %s, answered %s", (right, answered, marks) => {
  const question = { rightAnswer: [...right], userAnswer: answered && [...answered] };
  expect(marksOf(question as QuizQuestion)).toEqual(marks);
});
