import type { BmiRecord, FatLossPlanType, ReduceFatPlanInfo } from "@/types/bmi";

/** The best weight, or that of a slim figure. */
export const BEST = 0 as const;
export const SLIM = 1 as const;

export interface PlanChoice {
  /** -1 while there is none. */
  target: -1 | typeof BEST | typeof SLIM;
  /** The plan's place in its set. */
  tab: number;
}

export const noChoice: PlanChoice = { target: -1, tab: 0 };

export const planTabs: { text: string; word: string; type: FatLossPlanType }[] = [
  { text: "保守型方案", word: "保守", type: "conservation" },
  { text: "标准型方案", word: "标准", type: "standard" },
  { text: "激进型方案", word: "激进", type: "radicalization" },
];

export const isAboveTarget = ({ isOverStandard, isOverDelicate }: BmiRecord) =>
  isOverStandard || isOverDelicate;

const setsOf = (record: BmiRecord) => [
  record.reduceFatPlanOfStandard,
  record.reduceFatPlanOfDelicate,
];

/** Without a target, the set that the service promise comes from. */
export function shownSet(record: BmiRecord, { target }: PlanChoice): ReduceFatPlanInfo | undefined {
  const place = target < 0 ? (record.isOverStandard ? BEST : SLIM) : target;
  return setsOf(record)[place] ?? undefined;
}

/** With which set and plan a record opens; what it leaves open stays as it was. */
export function choiceOf(record: BmiRecord, before: PlanChoice = noChoice): PlanChoice {
  if (!record.isReceive) {
    if (record.isOverStandard) return { target: BEST, tab: 0 };
    return record.isOverDelicate ? { target: SLIM, tab: 0 } : noChoice;
  }
  if (!record.selectPlanId) return before;
  for (const target of [SLIM, BEST] as const) {
    const set = setsOf(record)[target];
    if (set?.id !== record.selectPlanId) continue;
    const tab = set.reduceFatList?.findIndex(({ id }) => id === record.selectPlanItemId) ?? 0;
    return { target, tab: Math.max(0, tab) };
  }
  return before;
}
