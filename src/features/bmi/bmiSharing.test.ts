import { createPinia, setActivePinia } from "pinia";
import { expect, test, vi } from "vitest";
import { wait } from "@/common/wait";
import { useUserStore } from "@/store";
import { useBmiSharing } from "./bmiSharing";

const asked = vi.hoisted((): { objectId: string; answer(rmdId: string): void }[] => []);
vi.mock("@/api", async (original) => ({
  ...(await original<object>()),
  $http: (_: unknown, { objectId }: { objectId: string }) =>
    new Promise((resolve) =>
      asked.push({ objectId, answer: (rmdId) => resolve({ code: 200, data: { rmdId } }) }),
    ),
}));
vi.mock("@/platform/pages", async (original) => ({
  ...(await original<object>()),
  onShareContent: () => {},
}));

test("a new result goes out under its own id only, and once somebody has signed in", async () => {
  setActivePinia(createPinia());
  const user = useUserStore();
  const { prepare, button } = useBmiSharing("BMICalculate");
  void prepare("first");
  expect(asked).toEqual([]);

  user.SET_TOKEN("token");
  await wait(0);
  asked[0]?.answer("rmd-first");
  await wait(0);
  expect(button.value).toMatchObject({
    isReadyShare: true,
    shareCardPath: expect.stringContaining("rmdId=rmd-first"),
  });

  void prepare("second");
  void prepare("third");
  expect(button.value.isReadyShare).toBe(false);
  asked[2]?.answer("rmd-third");
  asked[1]?.answer("rmd-second");
  await wait(0);
  expect(button.value.shareCardPath).toContain("rmdId=rmd-third");
  expect(asked.map(({ objectId }) => objectId)).toEqual(["first", "second", "third"]);
});
