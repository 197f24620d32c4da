import { $baseUrl, $http } from "@/api";
import { isSince } from "@/api/serverClock";
import { foundIn, sendOnce } from "@/common/sendOnce";
import { mealDate } from "./mealDate";

export const addExtraMeal = sendOnce({
  name: "extraMeal",
  send: (meal) => $http($baseUrl.extraMeal, meal),
  find: ({ eatMoreContent, eatMoreSpecifyTime, eatMoreTime }, since) =>
    foundIn(
      $http($baseUrl.getMealPlanDetail, {
        date: mealDate(eatMoreSpecifyTime, Number(eatMoreTime)),
        type: 0,
      }),
      (day) =>
        day?.menuPlan?.eatMoreList?.some(
          (meal) => meal.eatMoreContent === eatMoreContent && isSince(meal.createTime, since),
        ),
    ),
  // Pictures that are picked anew have new addresses; one more or less is another wish.
  wishOf: ({ eatMoreContent, eatMoreTime, eatMoreSpecifyTime, mediaList }) => [
    eatMoreContent,
    eatMoreTime,
    eatMoreSpecifyTime,
    mediaList.length,
  ],
});
