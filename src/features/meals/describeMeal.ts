import { $baseUrl, $http } from "@/api";
import { orDone } from "@/common/orDone";
import { foundIn, sendOnce } from "@/common/sendOnce";
import type { MealIds, PlanMeal } from "@/types/mealPlan";

const mealIsSo = (
  { date, mealId }: { date: string; mealId: string },
  isSo: (meal: PlanMeal) => boolean | undefined,
) =>
  foundIn($http($baseUrl.getMealPlanDetail, { date, type: 0 }), (day) => {
    const meal = day?.menuPlan?.itemsV2?.find((one) => one?.id === mealId);
    return meal ? isSo(meal) : false;
  });

/** Adds to the description of a meal that is clocked in. */
export const describeMeal = sendOnce({
  name: "mealDescription",
  send: ({ date: _, ...addition }) => $http($baseUrl.AdditionalDescription, addition),
  find: ({ clockInDesc, ...meal }, since) =>
    mealIsSo(meal, ({ addDesc }) =>
      addDesc?.some(({ content, createTime }) => content === clockInDesc && createTime >= since),
    ),
});

/** Says how a meal felt, which is asked once. */
export const describeFeelings = sendOnce({
  name: "mealFeelings",
  send: ({ date: _, ...feelings }) => $http($baseUrl.mealClockInAdditionalDesc, feelings),
  find: (meal) => mealIsSo(meal, ({ secondClockInStatus }) => secondClockInStatus === 1),
});

/** Deletes what was added to a meal's description. */
export const deleteDescription = (descId: string, { date, ...ids }: MealIds & { date: string }) =>
  orDone(
    () => $http($baseUrl.deleteMealDescription, { descId, ...ids }),
    () => mealIsSo({ date, ...ids }, ({ addDesc }) => !addDesc?.some(({ id }) => id === descId)),
  );
