// @vitest-environment node
import { expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { ask, tokenOf } from "../testClient";

test("a report is shown to its owner alone", async () => {
  const owner = await tokenOf(4);
  const reports = await ask($baseUrl.selectReportLogList, { reportType: "WeeklyReport" }, owner);
  const [report] = reports.code === 200 ? reports.data : [];
  const open = (token: string) => ask($baseUrl.getReportLogById, { id: report?.id ?? "" }, token);
  expect((await open(owner)).code).toBe(200);
  // Another member's token with the same id gets 501, because `periodWith` searches only the
  // asker's own periods and treats a foreign id like an unknown one.
  expect((await open(await tokenOf(5))).code).toBe(501);
});
