import { expect, test, vi } from "vitest";
import { wait } from "@/common/wait";
import type { PersonalCenter } from "@/types/personalCenter";
import { createProfile } from "./profile";

const answers = vi.hoisted(() => [] as ((data: unknown) => void)[]);
vi.mock("@/api", async (original) => ({
  ...(await original<object>()),
  $http: () => new Promise((resolve) => answers.push((data) => resolve({ code: 200, data }))),
}));

test("a record that was on its way doesn't undo what was saved meanwhile", async () => {
  const { info, load, change } = createProfile();
  void load();
  void change({ height: 170 });
  answers[1]?.(null);
  await wait(0);
  answers[0]?.({ height: 160, nickName: "小满" } satisfies PersonalCenter);
  await wait(0);
  expect(info.value).toEqual({ height: 170, nickName: "小满" });
});
