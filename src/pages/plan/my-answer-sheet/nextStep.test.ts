import { expect, test } from "vitest";
import type { AnswerSheet } from "@/types/study";
import { nextLabel, nextStep } from "./nextStep";

const MEMBER = 4;
const NO_MEMBER = 1;
const ordinary = { wrongCount: 0, rookieLevelIndex: -1, rookieLevelCount: 7 };

test.each<[what: string, card: Partial<AnswerSheet>, userType: number, guide: boolean, to: string]>(
  [
    ["a wrong answer", { wrongCount: 1, isLessonLastLevel: true }, MEMBER, false, "redo 重新答题"],
    ["an ordinary level", {}, MEMBER, true, "next 下一关"],
    ["a first free level", { rookieLevelIndex: 1 }, NO_MEMBER, true, "next 下一关"],
    ["the last free level", { rookieLevelIndex: 2 }, NO_MEMBER, true, "join 下一关"],
    ["the entry course's end", { rookieLevelIndex: 7 }, MEMBER, false, "home 提交"],
    ["the same, the guide done", { rookieLevelIndex: 7 }, MEMBER, true, "next 下一关"],
    ["the class's end", { isLessonLastLevel: true }, MEMBER, true, "class 完成"],
  ],
)("%s", (_, card, userType, isFinishGuide, to) => {
  const answers = { ...ordinary, ...card } as AnswerSheet;
  const viewer = { userType, isFinishGuide };
  expect(`${nextStep(answers, viewer)} ${nextLabel(answers, viewer)}`).toBe(to);
});
