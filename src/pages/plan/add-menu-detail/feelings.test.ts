import { expect, test } from "vitest";
import { noAnswers, openQuestion } from "./feelings";

const answered = { happiness: "满足", fullFeel: "吃撑了", salinity: "偏咸", oil: "油腻" };

test.each([
  [{ ...answered, mealIntake: "吃完了" }, undefined],
  [{ ...answered, mealIntake: "吃完了", happiness: "", oil: "" }, "油度"],
  [{ ...answered, mealIntake: "吃完了", happiness: "" }, "幸福感"],
  [noAnswers(), "用餐量"],
])("with %o the warning names %s", (answers, caption) => {
  expect(openQuestion(answers)).toBe(caption);
});
