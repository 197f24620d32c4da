import type { MealFeelings } from "@/types/mealPlan";

interface Question {
  field: keyof MealFeelings;
  caption: string;
  options: string[];
}

export const questions: Question[] = [
  { field: "happiness", caption: "幸福感", options: ["一般", "满足", "压抑"] },
  { field: "fullFeel", caption: "饱腹感", options: ["没有吃饱", "刚好饱了", "吃撑了"] },
  { field: "salinity", caption: "咸度", options: ["偏淡", "适中", "偏咸"] },
  { field: "oil", caption: "油度", options: ["少油", "适中", "油腻"] },
  { field: "mealIntake", caption: "用餐量", options: ["还有剩", "吃完了", "加量了"] },
];

export const noAnswers = (): MealFeelings => ({
  happiness: "",
  fullFeel: "",
  salinity: "",
  oil: "",
  mealIntake: "",
});

/** The question that the warning names: the last one without an answer. */
export const openQuestion = (answers: MealFeelings) =>
  questions.filter(({ field }) => !answers[field]).at(-1)?.caption;
