import { expect, test, vi } from "vitest";
import { createTypingReport } from "./typingReport";

test("what was told before a reload is taken back, then each change is told once", async () => {
  const send = vi.fn(async () => true);
  const report = createTypingReport(send);
  for (const status of [0, 0, 1, 1, 0] as const) await report(status);
  expect(send.mock.calls).toEqual([[0], [1], [0]]);
});
