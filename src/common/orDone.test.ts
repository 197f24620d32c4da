import { createPinia, setActivePinia } from "pinia";
import { expect, test, vi } from "vitest";
import type { ApiResponse } from "@/api";
import { orDone } from "./orDone";

const done = { code: 200, data: null } as const;
const notDone = { code: 200, data: undefined } as const;
const refused = { code: 501, data: "该记录不存在" } as const;
const lost = () => Promise.reject(new Error("No line"));
setActivePinia(createPinia());
type Look = () => Promise<ApiResponse<null | undefined>>;

test.each<[string, () => Promise<ApiResponse<null>>, Look, number]>([
  ["a refusal of what is done already succeeds", async () => refused, async () => done, 200],
  ["a lost answer to what is done succeeds", lost, async () => done, 200],
  ["what isn't done stays refused", async () => refused, async () => notDone, 501],
  ["without a line nothing is known", lost, lost, 500],
])("%s", async (_, send, look, code) => {
  expect(await orDone(send, look)).toMatchObject({ code });
});

test("nobody looks after a success", async () => {
  const look = vi.fn<Look>();
  await orDone(async () => done, look);
  expect(look).not.toHaveBeenCalled();
});
