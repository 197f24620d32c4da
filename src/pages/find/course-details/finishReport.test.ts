/*
 * Checks how often a lesson is reported when sending fails first and then succeeds.
 */
import { expect, test } from "vitest";
import { createFinishReport } from "./finishReport";

test("a lesson is reported once, and after a failure again at the end alone", async () => {
  const answers = [false, true];
  let sent = 0;
  const report = createFinishReport(async () => answers[sent++] ?? false);
  await report.follow(90, 100);
  expect(sent).toBe(0);
  // Both calls share one request, which fails; position 95 then sends nothing more.
  await Promise.all([report.follow(91, 100), report.follow(92, 100)]);
  await report.follow(95, 100);
  expect(sent).toBe(1);
  await report.end();
  await report.end();
  await report.follow(95, 100);
  expect(sent).toBe(2);
});

test("a film that ends while its report is being lost is reported again", async () => {
  const answers = [false, true];
  let sent = 0;
  const report = createFinishReport(async () => answers[sent++] ?? false);
  // The end waits for the running report, finds it failed and sends the second.
  await Promise.all([report.follow(95, 100), report.end()]);
  expect(sent).toBe(2);
});
