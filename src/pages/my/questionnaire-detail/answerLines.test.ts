import { expect, test } from "vitest";
import type { AnsweredQuestion } from "@/types/survey";
import { sheetOfDetail, sheetOfResult } from "./answerLines";

const option = (name: string, isChoice: boolean, text: string | null = null) => ({
  ...{ name, isChoice, answeredValue: text },
  hasCustomeValue: text !== null,
});

test.each<[string, Partial<AnsweredQuestion>, string[]]>([
  ["a typed option", { type: "single", items: [option("其他", true, "早餐")] }, ["其他:早餐"]],
  ["nothing typed", { type: "single", items: [option("其他", true, "")] }, ["其他"]],
  [
    "several, in their order",
    { type: "multi", items: [option("A", true), option("B", false), option("C", true)] },
    ["A", "C"],
  ],
  ["no choice", { type: "single", items: [option("A", false)] }, []],
  ["a number", { type: "number", answeredValue: 60 }, ["60"]],
  ["photos", { type: "bodyShape", answeredValue: "/1.png,/2.png" }, ["/1.png", "/2.png"]],
  ["an unknown type", { type: "drawing", answeredValue: "x" }, []],
])("answers to a shared survey: %s", (_, question, lines) => {
  const whole = { questionId: "1", name: "?", type: "", answeredValue: null, items: null };
  expect(sheetOfResult([{ ...whole, ...question }])[0]?.lines).toEqual(lines);
});

test("what was handed in reads as the server wrote it", () => {
  const question = { questionId: "1", name: "?", choiceContent: ["/1.png"] };
  const lines = sheetOfDetail([
    { ...question, type: "bodyShape" },
    { ...question, type: "drawing" },
  ]);
  expect(lines).toMatchObject([{ isPhotos: true, lines: ["/1.png"] }, { lines: [] }]);
  expect(sheetOfDetail(null)).toEqual([]);
});
