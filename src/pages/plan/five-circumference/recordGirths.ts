import { $baseUrl, $http } from "@/api";
import { foundIn, sendOnce } from "@/common/sendOnce";
import { newestSince } from "@/features/records/newestSince";

export const recordGirths = sendOnce({
  name: "girths",
  send: (girths) => $http($baseUrl.girthClockIn, girths),
  find: (_, since) =>
    foundIn($http($baseUrl.getGirthRecord, newestSince(since)), (girths) =>
      girths?.recordList.list?.some(({ createTime }) => createTime >= since),
    ),
});
