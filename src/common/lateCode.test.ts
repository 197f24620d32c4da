import { expect, test, vi } from "vitest";
import { modals } from "@/platform/overlays/modal";
import { findNewRelease } from "@/platform/serverCheck";
import { lateCode } from "./lateCode";

vi.mock("@/platform/serverCheck", () => ({ findNewRelease: vi.fn() }));

test("code that a bad line lost comes at the next try; a new release is looked for after that", async () => {
  const load = vi.fn().mockRejectedValue(new Error("404"));
  const answer = async (wantsIt: boolean) => {
    await vi.waitFor(() => expect(modals).toHaveLength(1));
    modals[0]?.answer(wantsIt);
  };
  const loading = lateCode(load);
  await answer(true);
  await vi.waitFor(() => expect(findNewRelease).toHaveBeenCalledOnce());
  load.mockResolvedValue("code");
  await answer(true);
  expect(await loading).toBe("code");

  load.mockRejectedValue(new Error("404"));
  const givenUp = lateCode(load);
  await answer(false);
  expect(await givenUp).toBeUndefined();
  expect(findNewRelease).toHaveBeenCalledOnce();
});
