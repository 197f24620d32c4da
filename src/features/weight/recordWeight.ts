import { $baseUrl, $http } from "@/api";
import { foundIn, sendOnce } from "@/common/sendOnce";
import { newestSince } from "@/features/records/newestSince";

export const recordWeight = sendOnce({
  name: "weight",
  send: (weight) => $http($baseUrl.upperScale, weight),
  find: (_, since) =>
    foundIn($http($baseUrl.getWeightRecord, newestSince(since)), (weights) =>
      weights?.list?.some(({ createTime }) => createTime >= since),
    ),
});
