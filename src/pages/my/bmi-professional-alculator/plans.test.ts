import { createPinia, setActivePinia } from "pinia";
import { expect, test, vi } from "vitest";
import { nextTick, shallowRef } from "vue";
import { wait } from "@/common/wait";
import type { BmiRecord, ReduceFatPlanInfo } from "@/types/bmi";
import { choiceOf, shownSet } from "./plans";
import { usePlans } from "./usePlans";

const asked = vi.hoisted((): { request: object; answer(code: number): void }[] => []);
vi.mock("@/api", async (original) => ({
  ...(await original<object>()),
  $http: (_: unknown, request: object) =>
    new Promise((resolve) =>
      asked.push({ request, answer: (code) => resolve({ code, data: null }) }),
    ),
}));

const set = (id: string): ReduceFatPlanInfo => ({
  ...{ id, harvest: [], suggestWeightKg: 5 },
  reduceFatList: [0, 1, 2].map((place) => ({
    ...{ id: `${id}${place}`, type: "standard", fitCrowd: [], itemSize: 2, itemType: "week" },
    ...{ x: [], y: [], planDays: 14, inLargeCalorie: 1200, outLargeCalorie: 200 },
    ...{ averageWeight: 0.1, proteinWeight: 1, carbohydrate: 1, fatWeight: 1 },
  })),
});

/** Above both targets. */
const record = (fields: Partial<BmiRecord>): BmiRecord => ({
  ...{ recordId: "1", bmi: 27, bodyState: "超重", standardWeight: 56, toStandardWeight: 28 },
  ...{ toDelicateWeight: 38, standardBMI: 22, delicateBMI: 20, riskList: [], caseList: [] },
  ...{ isOverStandard: true, isOverDelicate: true, normalWeightRange: "", isRemindTooThin: false },
  contentOfRemindTooThin: "",
  ...{ reduceFatPlanOfStandard: set("a"), reduceFatPlanOfDelicate: set("b") },
  ...fields,
});

const taken = (selectPlanId: string | null, selectPlanItemId = "") => ({
  ...{ isReceive: true, selectPlanId, selectPlanItemId },
});
const before = { target: 0, tab: 2 } as const;

test.each<[Partial<BmiRecord>, { target: number; tab: number }]>([
  [{}, { target: 0, tab: 0 }],
  [{ isOverStandard: false }, { target: 1, tab: 0 }],
  [
    { isOverStandard: false, isOverDelicate: false },
    { target: -1, tab: 0 },
  ],
  [taken("b", "b1"), { target: 1, tab: 1 }],
  [taken("a", "a2"), { target: 0, tab: 2 }],
  [taken("b", "gone"), { target: 1, tab: 0 }],
  [taken("gone", "a1"), before],
  [taken(null), before],
])("a record with %o opens with %o", (fields, choice) => {
  expect(choiceOf(record(fields), before)).toEqual(choice);
});

test("without a target, the promise comes from the set that the weight is above", () => {
  const choice = { target: -1, tab: 0 } as const;
  expect(shownSet(record({}), choice)?.id).toBe("a");
  expect(shownSet(record({ isOverStandard: false }), choice)?.id).toBe("b");
});

test("two taps take one plan, which stands as taken whatever was looked at since", async () => {
  setActivePinia(createPinia());
  const shown = shallowRef<BmiRecord | null>(null);
  const { choice, isUserReceive, receiveProgramme } = usePlans(() => shown.value);
  shown.value = record({});
  await nextTick();
  choice.value = { target: 1, tab: 1 };

  void receiveProgramme();
  void receiveProgramme();
  choice.value = { target: 0, tab: 2 };
  await wait(0);
  expect(asked.map(({ request }) => request)).toEqual([
    { planId: "b", recordId: "1", type: "standard" },
  ]);
  asked[0]?.answer(200);
  await wait(0);
  expect(choice.value).toEqual({ target: 1, tab: 1 });
  expect(isUserReceive.value).toBe(true);

  shown.value = record({ recordId: "2" });
  await nextTick();
  expect([choice.value, isUserReceive.value]).toEqual([{ target: 0, tab: 0 }, false]);
});
