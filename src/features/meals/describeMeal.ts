import { $baseUrl, $http } from "@/api";
import { isSince } from "@/api/serverClock";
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
      addDesc?.some(
        ({ content, createTime }) => content === clockInDesc && isSince(createTime, since),
      ),
    ),
});

const answers = ["happiness", "fullFeel", "salinity", "oil", "mealIntake"] as const;

/** Says how a meal felt, which is asked once. */
export const describeFeelings = sendOnce({
  name: "mealFeelings",
  send: ({ date: _, ...feelings }) => $http($baseUrl.mealClockInAdditionalDesc, feelings),
  find: (sent) =>
    mealIsSo(
      sent,
      (meal) => meal.secondClockInStatus === 1 && answers.every((key) => meal[key] === sent[key]),
    ),
});

/** Deletes what was added to a meal's description. */
export const deleteDescription = (descId: string, { date, ...ids }: MealIds & { date: string }) =>
  orDone(
    () => $http($baseUrl.deleteMealDescription, { descId, ...ids }),
    () => mealIsSo({ date, ...ids }, ({ addDesc }) => !addDesc?.some(({ id }) => id === descId)),
  );
