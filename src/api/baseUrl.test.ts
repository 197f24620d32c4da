/*
 * Checks the keys of the seven tables that $baseUrl spreads into one object.
 */
import { expect, test } from "vitest";
import { accountChatApi } from "./accountChatApi";
import { feedbackReportApi } from "./feedbackReportApi";
import { orderRecordApi } from "./orderRecordApi";
import { planDiscoverApi } from "./planDiscoverApi";
import { popupSelfManagementApi } from "./popupSelfManagementApi";
import { recordFileApi } from "./recordFileApi";
import { remindEventApi } from "./remindEventApi";

test("a key stands in one table only: in the catalogue, one of two would be lost", () => {
  // A table newly added to $baseUrl must be listed here too, or its keys go unchecked.
  const keys = [
    accountChatApi,
    orderRecordApi,
    feedbackReportApi,
    popupSelfManagementApi,
    recordFileApi,
    planDiscoverApi,
    remindEventApi,
  ].flatMap((table) => Object.keys(table));
  // indexOf finds the first place, so of a, b, a the second a remains and the failure names it.
  expect(keys.filter((key, place) => keys.indexOf(key) !== place)).toEqual([]);
});
