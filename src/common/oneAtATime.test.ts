import { expect, test, vi } from "vitest";
import { oneAtATime, onceUntilBack } from "./oneAtATime";

const { shows } = vi.hoisted(() => ({ shows: [] as (() => void)[] }));
vi.mock("@/platform/pages", () => ({ onShow: (handler: () => void) => shows.push(handler) }));

test("a form is sent once, and again after a failure", async () => {
  const send = vi.fn().mockRejectedValueOnce(new Error("offline")).mockResolvedValue(undefined);
  const submit = oneAtATime(send);
  const first = submit();
  expect(submit.isBusy).toBe(true);
  await submit();
  await expect(first).rejects.toThrow("offline");
  expect(send).toHaveBeenCalledTimes(1);
  expect(submit.isBusy).toBe(false);
  await submit();
  expect(send).toHaveBeenCalledTimes(2);
});

test("whoever comes back from another app can ask it again, once", async () => {
  const answers: (() => void)[] = [];
  const ask = vi.fn(() => new Promise<void>((resolve) => answers.push(resolve)));
  const signIn = onceUntilBack(ask);
  const first = signIn();
  for (const show of shows) show();
  void signIn();
  expect(ask).toHaveBeenCalledTimes(2);
  // The late answer to the first call doesn't free the second one.
  answers[0]?.();
  await first;
  void signIn();
  expect(ask).toHaveBeenCalledTimes(2);
});
