import { expect, test, vi } from "vitest";
import { oneAtATime } from "./oneAtATime";

test("a form is sent once, and again after a failure", async () => {
  const send = vi.fn().mockRejectedValueOnce(new Error("offline")).mockResolvedValue(undefined);
  const submit = oneAtATime(send);
  const first = submit();
  await submit();
  await expect(first).rejects.toThrow("offline");
  expect(send).toHaveBeenCalledTimes(1);
  await submit();
  expect(send).toHaveBeenCalledTimes(2);
});
