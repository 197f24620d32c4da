import { $baseUrl, $http } from "@/api";
import { isSince } from "@/api/serverClock";
import { foundIn, sendOnce } from "@/common/sendOnce";
import { isSameMeasure } from "@/features/records/isSameMeasure";
import { newestSince } from "@/features/records/newestSince";

const names = ["bodyWaistline", "bodyHips", "bodyThigh", "bodyArm"] as const;

export const recordGirths = sendOnce({
  name: "girths",
  replacesEarlier: true,
  send: (girths) => $http($baseUrl.girthClockIn, girths),
  find: (sent, since) =>
    foundIn($http($baseUrl.getGirthRecord, newestSince(since)), (girths) =>
      girths?.recordList.list?.some(
        (stored) =>
          isSince(stored.createTime, since) &&
          names.every((name) => isSameMeasure(stored[name], sent[name])),
      ),
    ),
});
