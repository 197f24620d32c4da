import { createPinia, setActivePinia } from "pinia";
import { expect, test, vi } from "vitest";
import { $baseUrl } from "@/api";
import { useUserStore } from "@/store";
import { submitPeriods } from "./submitPeriods";

const { $http } = vi.hoisted(() => ({ $http: vi.fn() }));
vi.mock("@/api", async (importOriginal) => ({ ...(await importOriginal<object>()), $http }));

test("an open period is submitted only once the server has it in its new length", async () => {
  setActivePinia(createPinia());
  useUserStore().$patch({ userInfo: { id: "1" } });
  const stored = { id: "1", startDateStr: "2027-03-02", endDateStr: "", durationOfDays: 1 };
  $http.mockImplementation(async ({ url }) => {
    if (url === $baseUrl.submitMenstruation.url) throw new Error("cut off");
    return { code: 200, data: [stored] };
  });
  const extended = [{ ...stored, durationOfDays: 4 }];
  expect(await submitPeriods(extended)).toMatchObject({ code: 500 });
  stored.durationOfDays = 4;
  expect(await submitPeriods(extended)).toMatchObject({ code: 200 });
});
