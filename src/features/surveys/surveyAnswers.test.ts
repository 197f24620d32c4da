import { expect, test } from "vitest";
import type { SurveyOption, SurveyQuestion } from "@/types/survey";
import {
  addPhoto,
  answerList,
  chooseOption,
  isAnswered,
  progressOf,
  startNumber,
} from "./surveyAnswers";

const option = (id: string, more: Partial<SurveyOption> = {}): SurveyOption => ({
  ...{ id, name: id, num: id, isSelect: false, hasCustomeValue: false, otherValue: null },
  ...more,
});
const question = (type: string, more: Partial<SurveyQuestion> = {}): SurveyQuestion => ({
  ...{ id: type, name: type, type, items: null, answeredValue: null },
  ...more,
});

test.each([
  [1, [100]],
  [2, [75, 100]],
  [3, [75, 87, 100]],
  [5, [37, 75, 83, 91, 100]],
  [10, [15, 30, 45, 60, 75, 80, 85, 90, 95, 100]],
])("the progress through %i questions", (total, steps) => {
  expect(steps.map((_, left) => progressOf(left, total))).toEqual(steps);
});

test("the progress is rounded as it is computed", () => {
  expect([progressOf(10, 30), progressOf(0, 0)]).toEqual([54, 0]);
});

test.each([
  ["a stored answer", { answeredValue: "62", defaultValue: 50 }, 62],
  ["a chosen 0", { answeredValue: "0", min: 0, defaultValue: 50 }, 0],
  ["the default", { answeredValue: 0, defaultValue: 50 }, 50],
  ["the least, for a default out of range", { defaultValue: 500 }, 30],
])("a number begins at %s", (_, more, start) => {
  const weight = question("number", { min: 30, max: 200, ...more });
  expect(startNumber(weight)).toBe(start);
  expect(answerList([weight])[0]?.answeredValue).toBe(String(start));
});

test("one option or several are sent, those to type in with their text", () => {
  const tapped = (type: string) => {
    const items = [option("a"), option("b", { hasCustomeValue: true }), option("c")];
    const asked = question(type, { items });
    expect(isAnswered(asked)).toBe(false);
    for (const one of [...items].reverse()) chooseOption(asked, one);
    expect(isAnswered(asked)).toBe(true);
    return asked;
  };
  expect(answerList([tapped("single"), question("drawing"), tapped("multi")])).toEqual([
    { itemId: "single", optionItem: [{ questionItemId: "a" }] },
    {
      itemId: "multi",
      optionItem: [
        { questionItemId: "a" },
        { questionItemId: "b", answeredValue: "" },
        { questionItemId: "c" },
      ],
    },
  ]);
});

test("two photos make an answer, whichever comes first", () => {
  const body = question("bodyShape");
  addPhoto(body, 1, "/side.png");
  expect([isAnswered(body), body.answeredValue]).toEqual([false, null]);
  addPhoto(body, 0, "/front.png");
  expect([isAnswered(body), body.answeredValue]).toEqual([true, "/front.png,/side.png"]);
  addPhoto(body, 1, "/new.png");
  expect(body.answeredValue).toBe("/front.png,/new.png");
});
