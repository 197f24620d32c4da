import { accountChatApi } from "./accountChatApi";
import { feedbackReportApi } from "./feedbackReportApi";
import { orderRecordApi } from "./orderRecordApi";
import { planDiscoverApi } from "./planDiscoverApi";
import { popupSelfManagementApi } from "./popupSelfManagementApi";
import { recordFileApi } from "./recordFileApi";
import { remindEventApi } from "./remindEventApi";

/** Every operation of the API by its key, also those that nothing uses yet. */
export const $baseUrl = Object.freeze({
  ...recordFileApi,
  ...accountChatApi,
  ...orderRecordApi,
  ...feedbackReportApi,
  ...popupSelfManagementApi,
  ...planDiscoverApi,
  ...remindEventApi,
});

export type EndpointKey = keyof typeof $baseUrl;
