import dayjs from "dayjs";
import { bestWeight } from "../bodyMassIndex";
import type { Member } from "../members";
import type { WeighIn } from "../weight";

const round = (value: number, digits = 1) => Number(value.toFixed(digits));

/** What a weight says of a body whose height is known. */
export interface Build {
  weight: number;
  bmi: number;
  /** The weight at a BMI of 22, kg. */
  best: number;
}

export function buildOf({ height }: Member, { weight }: WeighIn): Build | undefined {
  return height
    ? { weight, bmi: round(weight / (height / 100) ** 2), best: bestWeight(height) }
    : undefined;
}

export type Composition = NonNullable<ReturnType<typeof compositionOf>>;

/**
 * What the electrodes of a scale would tell, estimated from weight, height, age and sex. Undefined
 * for a typed weight, and while one of them is unknown.
 */
export function compositionOf(member: Member, weighIn: WeighIn) {
  const build = buildOf(member, weighIn);
  if (!weighIn.isFromScale || !build || !member.birthday) return undefined;
  const { weight, bmi, best } = build;
  const isMan = member.sex === 1;
  const age = dayjs().diff(member.birthday, "year");
  const fatRate = Math.min(Math.max(1.2 * bmi + 0.23 * age - (isMan ? 16.2 : 5.4), 5), 60);
  const fat = (weight * fatRate) / 100;
  const lean = weight - fat;
  const share = (part: number) => round((part / weight) * 100);

  return {
    ...build,
    isMan,
    age,
    fatRate: round(fatRate),
    fat: round(fat),
    lean: round(lean),
    bone: round(lean * 0.055),
    boneRate: share(lean * 0.055),
    muscle: round(lean * 0.945),
    skeletalMuscle: round(lean * 0.55),
    waterRate: share(lean * 0.73),
    proteinRate: share(lean * 0.24),
    skinFatRate: round(fatRate * 0.87),
    visceralFat: Math.max(round((bmi - 17) * (isMan ? 1.1 : 0.8) + age * 0.05, 0), 1),
    metabolism: round(10 * weight + 6.25 * member.height - 5 * age + (isMan ? 5 : -161), 0),
    bodyAge: Math.max(round(age + (fatRate - (isMan ? 18 : 27)) / 2, 0), 18),
    bodyScore: Math.min(Math.max(round(96 - 2.4 * Math.abs(bmi - 21.5), 0), 40), 100),
    obesity: round(((weight - best) / best) * 100),
    weightControl: round(best - weight),
    fatControl: round((best * (isMan ? 16 : 23)) / 100 - fat),
  };
}
