import { $baseUrl, $http } from "@/api";
import { isSince } from "@/api/serverClock";
import { foundIn, sendOnce } from "@/common/sendOnce";

/** Sends all answers to a survey. */
export const handIn = sendOnce({
  name: "survey",
  send: (result) => $http($baseUrl.addSurveyResult, result),
  find: (_, since) =>
    foundIn(
      $http($baseUrl.questionnaire, { index: 0, pageIndex: 1, pageSize: 5, surveyName: "" }),
      (results) => results?.list?.some(({ updateTime }) => isSince(updateTime, since)),
    ),
});
