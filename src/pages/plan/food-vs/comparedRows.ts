import { amountOf, nutrients } from "@/features/foods/nutrients";
import type { FoodRecord } from "@/types/food";

const notCompared = ["phosphorus", "potassium", "sodium"];

/** What the table says of two foods, in the order in which it says it. */
export const comparedRows = (food1: FoodRecord, food2: FoodRecord) =>
  nutrients
    .filter(({ field }) => !notCompared.includes(field))
    .map((nutrient) => ({
      rowName: `${nutrient.name}(${nutrient.unit})`,
      value1: amountOf(food1, nutrient),
      value2: amountOf(food2, nutrient),
    }));

/** The side that has more; of two equal ones the left. */
export function richerSide(value1: number, value2: number): "left" | "right" | undefined {
  if (value1 && value1 >= value2) return "left";
  return value2 ? "right" : undefined;
}
