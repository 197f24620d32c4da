import { $baseUrl, $http } from "@/api";
import { foundIn, sendOnce } from "@/common/sendOnce";

/** Adds to the description of a meal that is clocked in. */
export const describeMeal = sendOnce({
  name: "mealDescription",
  send: ({ date: _, ...addition }) => $http($baseUrl.AdditionalDescription, addition),
  find: ({ date, mealId, clockInDesc }, since) =>
    foundIn($http($baseUrl.getMealPlanDetail, { date, type: 0 }), (day) =>
      day?.menuPlan?.itemsV2
        ?.find((meal) => meal?.id === mealId)
        ?.addDesc?.some((text) => text.content === clockInDesc && text.createTime >= since),
    ),
});
