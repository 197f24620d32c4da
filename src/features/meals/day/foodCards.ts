import type { PlannedFood } from "@/types/mealPlan";

export interface FoodCard extends PlannedFood {
  ground: string;
  colour: string;
}

const categories = [
  { name: "主食", ground: "#E8DDF3", colour: "#9362D6" },
  { name: "肉类", ground: "#f9cfbf", colour: "#F47D26" },
  { name: "蔬菜", ground: "#d5f7f5", colour: "#4FD1CF" },
  { name: "奶类", ground: "#faf2e0", colour: "#EEAF22" },
];

/** The cards of a meal's planned foods, by category: two above, and below one wide or two more. */
export function foodCards(foods: PlannedFood[]): { upper: FoodCard[]; lower: FoodCard[] } {
  const cards = categories.flatMap(({ name, ground, colour }) =>
    foods
      .filter(({ bigCategoryName }) => bigCategoryName === name)
      .map((food) => ({ ...food, ground, colour })),
  );
  return { upper: cards.slice(0, 2), lower: cards.slice(2, foods.length === 3 ? 3 : 4) };
}
