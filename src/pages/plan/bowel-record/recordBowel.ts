import { $baseUrl, $http } from "@/api";
import { isSince } from "@/api/serverClock";
import { foundIn, sendOnce } from "@/common/sendOnce";
import { newestSince } from "@/features/records/newestSince";

export const recordBowel = sendOnce({
  name: "bowelMovement",
  send: (record) => $http($baseUrl.recordDefecate, record),
  find: (_, since) =>
    foundIn($http($baseUrl.getDefecateRecord, newestSince(since)), (days) =>
      days?.list?.some(({ items }) => items?.some((item) => isSince(item.createTime, since))),
    ),
});
