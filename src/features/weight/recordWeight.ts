import { $baseUrl, $http } from "@/api";
import { isSince } from "@/api/serverClock";
import { foundIn, sendOnce } from "@/common/sendOnce";
import { isSameMeasure } from "@/features/records/isSameMeasure";
import { newestSince } from "@/features/records/newestSince";

export const recordWeight = sendOnce({
  name: "weight",
  replacesEarlier: true,
  send: (weight) => $http($baseUrl.upperScale, weight),
  find: (sent, since) =>
    foundIn($http($baseUrl.getWeightRecord, newestSince(since)), (weights) =>
      weights?.list?.some(
        ({ createTime, bodyWeight }) =>
          isSince(createTime, since) && isSameMeasure(bodyWeight, sent.bodyWeight),
      ),
    ),
});
