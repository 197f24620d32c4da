import { $baseUrl, $http } from "@/api";
import { sendOnce } from "@/common/sendOnce";
import { orderCameTo } from "@/features/orders/changeOrder";

export const rateOrder = sendOnce({
  name: "rating",
  send: (rating) => $http($baseUrl.addOrderEvaluation, rating),
  find: ({ id }) => orderCameTo(id, [5]),
  // Pictures that are picked again get another address.
  wishOf: ({ mediaList, ...words }) => [words, mediaList.length],
});
