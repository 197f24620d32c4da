import type { MealCode, TomorrowPlan, TomorrowPlanItem } from "@/types/tomorrowPlan";

/** One meal of the plan in the making; what isn't chosen yet is undefined. */
export interface PlanStep {
  code: MealCode;
  name: string;
  whereEat?: number;
  dingWay?: number;
  isKnow?: boolean;
  desc: string;
  /** Two digits each. */
  hour: string;
  minute: string;
}

const meals: Pick<PlanStep, "code" | "name">[] = [
  { code: "breakfast", name: "早餐计划" },
  { code: "lunch", name: "午餐计划" },
  { code: "supper", name: "晚餐计划" },
];
const blankText = "蔬菜:\n蛋白质:\n主食:";

export const readSteps = (itemList: TomorrowPlan["itemList"] | null): PlanStep[] =>
  meals.map((meal, place) => {
    const item = itemList?.[place];
    const [hour = "00", minute = "00"] = item?.predictDiningTime?.split(":") ?? [];
    return {
      ...meal,
      whereEat: item?.whereEat ?? undefined,
      dingWay: item?.dingWay ?? undefined,
      isKnow: item?.isKnow ?? undefined,
      desc: item?.desc || blankText,
      hour,
      minute,
    };
  });

export const isComplete = ({ whereEat, dingWay, isKnow }: PlanStep) =>
  ![whereEat, dingWay, isKnow].includes(undefined);

export const planItems = (steps: PlanStep[]): TomorrowPlanItem[] =>
  steps.map(({ code, whereEat = 2, dingWay = 2, isKnow = false, desc, hour, minute }) => ({
    code,
    whereEat,
    dingWay,
    isKnow,
    desc: isKnow ? desc : "",
    predictDiningTime: `${hour}:${minute}`,
  }));
