import type { Sex } from "@/types/account";
import type { BmiInput } from "@/types/bmi";

/** Counted from 0, as the server counts them. */
export const sexes = ["女", "男"] as const;

export interface BmiForm {
  sex: Sex | null;
  /** cm */
  height: number | null;
  /** kg */
  weight: number | null;
  /** As it was typed. */
  age: string;
  note: string;
}

export const emptyForm = (): BmiForm => ({
  sex: null,
  height: null,
  weight: null,
  age: "",
  note: "",
});

export const hasEntries = (form: BmiForm) =>
  Object.values(form).some((entry) => entry !== null && entry !== "");

export type RulerKind = "height" | "weight";

const rulers = {
  height: { min: 100, max: 300, starts: [155, 165] },
  weight: { min: 10, max: 200, starts: [55, 65] },
} as const;

/** `unknownSex` counts until one is chosen. */
export function rulerOf(kind: RulerKind, form: BmiForm, unknownSex: Sex) {
  const { min, max, starts } = rulers[kind];
  return { min, max, defaultNum: form[kind] ?? starts[form.sex ?? unknownSex] };
}

interface Problem {
  text: string;
  icon: "error" | "none";
}

const missing = (text: string): Problem => ({ text, icon: "error" });

export function problemOf({ sex, height, weight, age }: BmiForm): Problem | undefined {
  if (sex === null) return missing("请选择性别");
  if (!height) return missing("请填写身高");
  if (!weight) return missing("请填写体重");
  if (!age) return missing("请填写年龄");
  const years = Number(age);
  if (years >= 7 && years <= 65) return undefined;
  return {
    text: "适用范围：7至65岁的人士。孕妇、乳母、老人及身型健硕的运动员除外",
    icon: "none",
  };
}

/** What is sent of a form without problems. */
export const inputOf = ({ sex, height, weight, age, note }: BmiForm): BmiInput => ({
  sex: sex ?? 0,
  height: height ?? 0,
  weight: weight ?? 0,
  age: Number(age),
  note,
  index: 1,
});
