import { expect, test } from "vitest";
import { accountChatApi } from "./accountChatApi";
import { $baseUrl } from "./baseUrl";
import type { ApiEndpoint } from "./endpoint";
import { feedbackReportApi } from "./feedbackReportApi";
import { orderRecordApi } from "./orderRecordApi";
import { planDiscoverApi } from "./planDiscoverApi";
import { popupSelfManagementApi } from "./popupSelfManagementApi";
import { recordFileApi } from "./recordFileApi";
import { remindEventApi } from "./remindEventApi";

const tables: Record<string, ApiEndpoint>[] = [
  accountChatApi,
  orderRecordApi,
  feedbackReportApi,
  popupSelfManagementApi,
  recordFileApi,
  planDiscoverApi,
  remindEventApi,
];

test("the tables join to every operation that the server knows", () => {
  expect(tables.map((table) => Object.keys(table).length)).toEqual([70, 129, 32, 18, 9, 143, 66]);

  const endpoints: ApiEndpoint[] = Object.values($baseUrl);
  const services: Record<string, number> = {};
  for (const { url } of endpoints) {
    const service = url.split("/")[1] ?? "";
    services[service] = (services[service] ?? 0) + 1;
  }
  expect(services).toEqual({
    "user-center": 207,
    "plan-plate": 79,
    "discover-plate": 73,
    "app-service": 41,
    order: 26,
    "message-inform": 22,
    pay: 3,
  });
  expect(endpoints.filter((endpoint) => endpoint.method === "POST")).toHaveLength(104);
  expect(endpoints.filter((endpoint) => endpoint.auth)).toHaveLength(346);
});

test("a key of several tables has one meaning", () => {
  expect($baseUrl.getGirthRecord.url).toBe("/plan-plate/lifeRecord/allGirthClockIn");
  for (const table of tables) {
    for (const [key, endpoint] of Object.entries(table)) {
      if (key === "getGirthRecord") continue;
      expect($baseUrl).toHaveProperty([key], endpoint);
    }
  }
});
