import { expect, test } from "vitest";
import type { SurveyQuestion } from "@/types/survey";
import { ratingOf, selectOption } from "./rating";

const question = (id: string, type: string): SurveyQuestion => ({
  ...{ id, type, name: "?", answeredValue: null },
  items: ["1", "2"].map((option) => ({
    ...{ id: option, name: option, num: option },
    ...{ isSelect: false, hasCustomeValue: false, otherValue: null },
  })),
});

test("every question is sent, with one choice at the most", () => {
  const [rated, skipped] = [question("a", "single"), question("b", "single")];
  for (const option of rated.items ?? []) selectOption(rated, option);
  const words = { ...question("c", "longText"), answeredValue: "很好" };
  expect(ratingOf([rated, skipped, words, question("d", "number")])).toEqual([
    {
      itemId: "a",
      answeredValue: "",
      optionItem: [{ questionItemId: "2", answeredValue: "" }],
    },
    { itemId: "b", answeredValue: "" },
    { itemId: "c", answeredValue: "很好", optionItem: [] },
    { itemId: "d" },
  ]);
});
