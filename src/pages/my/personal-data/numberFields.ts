import type { VipType } from "@/types/account";
import type { PersonalCenter } from "@/types/personalCenter";

export type NumberFieldName = "height" | "targetWeight" | "originalWeight" | "weight";

export interface NumberField {
  name: NumberFieldName;
  label: string;
  unit: "cm" | "kg";
  min: number;
  max: number;
  /** Where the ruler starts while there is no value. */
  start: number;
}

const weight = { unit: "kg", min: 20, max: 150, start: 50 } as const;

export const numberFields: NumberField[] = [
  { name: "height", label: "身高", unit: "cm", min: 90, max: 250, start: 160 },
  { name: "targetWeight", label: "目标体重", ...weight },
  { name: "originalWeight", label: "初始体重", ...weight },
  { name: "weight", label: "当前体重", ...weight },
];

/** The ruler has whole numbers only: the one that is nearest to the value. */
export const nearestOnRuler = ({ min, max }: NumberField, value: number): number =>
  Math.min(max, Math.max(min, Math.round(value)));

export const isGoal = ({ name }: NumberField): boolean =>
  name === "targetWeight" || name === "originalWeight";

/** Why a number can't be changed here: with the service on, its goals are the coach's business. */
export function lockOf(
  field: NumberField,
  userType: VipType | undefined,
  { serviceType }: PersonalCenter,
): string | undefined {
  const isServed = userType === 4 || (userType === 3 && serviceType === 0);
  return isGoal(field) && isServed ? `无法修改${field.label}` : undefined;
}
