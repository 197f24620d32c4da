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
  meals: (Meal | undefined)[];
  extraMeals: ExtraMeal[];
}

const readMeal = ({
  itemsV2,
  clockInPathList,
  addDesc,
  mealScoreList,
  ...meal
}: PlanMeal): Meal => ({
  ...meal,
  foods: itemsV2 ?? [],
  photos: clockInPathList ?? [],
  addedTexts: addDesc ?? [],
  scoreGroups: mealScoreList ?? [],
});

/** By their kind; nothing stands for a meal that isn't planned. */
export const readMeals = (plan: MenuPlan | null | undefined): (Meal | undefined)[] =>
  (plan?.itemsV2 ?? []).map((meal) => (meal ? readMeal(meal) : undefined));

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
