import { expect, test } from "vitest";
import type { BmiRecord, ReduceFatPlanInfo } from "@/types/bmi";
import { choiceOf, shownSet } from "./plans";

const set = (id: string): ReduceFatPlanInfo => ({
  ...{ id, harvest: [], suggestWeightKg: 5 },
  reduceFatList: [0, 1, 2].map((place) => ({
    ...{ id: `${id}${place}`, type: "standard", fitCrowd: [], itemSize: 2, itemType: "week" },
    ...{ x: [], y: [], planDays: 14, inLargeCalorie: 1200, outLargeCalorie: 200 },
    ...{ averageWeight: 0.1, proteinWeight: 1, carbohydrate: 1, fatWeight: 1 },
  })),
});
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
