import { $baseUrl, $http } from "@/api";
import { foundIn, sendOnce } from "@/common/sendOnce";

/** The server would refuse the periods that it has taken: two may not overlap. */
export const submitPeriods = sendOnce({
  name: "periods",
  replacesEarlier: true,
  send: (dateList) => $http($baseUrl.submitMenstruation, { dateList }),
  find: (dateList) =>
    foundIn($http($baseUrl.getAllMenstruation), (stored) =>
      dateList.every(({ id, startDateStr, endDateStr, durationOfDays }) =>
        startDateStr
          ? stored?.some(
              (period) =>
                period.startDateStr === startDateStr &&
                period.endDateStr === endDateStr &&
                period.durationOfDays === durationOfDays,
            )
          : !stored?.some((period) => period.id === id),
      ),
    ),
});
