import type {
  AddedText,
  DietPlan,
  ExtraMeal,
  MenuPlan,
  PlannedFood,
  PlanMeal,
  ScoreGroup,
} from "@/types/mealPlan";

export interface Dietitian {
  id: string;
  imagePath: string;
  name: string;
}

/** One main meal as pages show it. */
export interface Meal extends Omit<
  PlanMeal,
  "itemsV2" | "clockInPathList" | "addDesc" | "mealScoreList"
> {
  foods: PlannedFood[];
  photos: string[];
  addedTexts: AddedText[];
  scoreGroups: ScoreGroup[];
}

export interface DayPlan extends Pick<DietPlan, "vipType"> {
  stopVIPTime: string;
  remindRenewContent: string;
  dietitian: Dietitian;
  /** Empty on a day without a plan. */
  planId: string;
  meals: Meal[];
  extraMeals: ExtraMeal[];
}

export const readMeals = (plan: MenuPlan | null | undefined): Meal[] =>
  (plan?.itemsV2 ?? []).map(
    ({ itemsV2, clockInPathList, addDesc, mealScoreList, ...meal }): Meal => ({
      ...meal,
      foods: itemsV2 ?? [],
      photos: clockInPathList ?? [],
      addedTexts: addDesc ?? [],
      scoreGroups: mealScoreList ?? [],
    }),
  );

export const readDayPlan = ({ menuPlan, ...day }: DietPlan): DayPlan => ({
  vipType: day.vipType,
  stopVIPTime: day.stopVIPTime ?? "",
  remindRenewContent: day.remindRenewContent ?? "",
  dietitian: {
    id: day.dietitianId ?? "",
    imagePath: day.dietitianImagePath ?? "",
    name: day.dietitianName ?? "",
  },
  planId: menuPlan?.id ?? "",
  meals: readMeals(menuPlan),
  extraMeals: menuPlan?.eatMoreList ?? [],
});
