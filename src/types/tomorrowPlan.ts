export type MealCode = "breakfast" | "lunch" | "supper";

/** What a member plans for one of tomorrow's meals. */
export interface TomorrowPlanItem {
  code: MealCode;
  /** 0 at home, 1 out, 2 not sure. */
  whereEat: number;
  /** 0 a simple meal, 1 with a group, 2 not sure. */
  dingWay: number;
  /** Knows what to eat. */
  isKnow: boolean;
  desc: string;
  /** "HH:mm" */
  predictDiningTime: string;
}

export interface TomorrowPlan {
  id: string;
  /** The day on which it was made, "YYYY-MM-DD". */
  dateStr: string;
  /** Null stands for what isn't chosen yet. */
  itemList: (Pick<TomorrowPlanItem, "code"> & {
    [Field in Exclude<keyof TomorrowPlanItem, "code">]: TomorrowPlanItem[Field] | null;
  })[];
}
