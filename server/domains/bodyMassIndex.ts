/*
 * Computes a BMI to one decimal with its class, label and colours, and writes out the class ranges
 * of each standard. A class's place in the shared list serves as status and as index for label and
 * colour.
 */
import { bmiClasses, bmiClassOf, bmiStandards } from "@/common/bmiStandards";
import type { BmiRow } from "@/types/weightRecord";

const looks = [
  { title: "#2F7FD8", background: "#E5F1FD" },
  { title: "#00A368", background: "#E0F8EE" },
  { title: "#D97706", background: "#FFF4DE" },
];
const obese = { title: "#E5484D", background: "#FDECEC" };

/** By the Chinese standard. `status` counts from 0, underweight. */
export function bodyMassIndex(weight: number, height: number) {
  // A height of 0 gives 0 instead of a division by zero, and the label is then empty. 70 kg at 160
  // cm is 70 / 2.56, rounded to 27.3.
  const value = height ? Math.round((weight / (height / 100) ** 2) * 10) / 10 : 0;
  const status = bmiClassOf(value);
  const { title, background } = looks[status] ?? obese;
  return { value, status, label: (value && bmiClasses[status]) || "", title, background };
}

/** At a BMI of 22, kg; 0 while the height is unknown. */
export const bestWeight = (height: number) => Number((22 * (height / 100) ** 2).toFixed(1));

/** What each standard says, as tables. */
export const bmiTables: { bmiList: BmiRow[] }[] = bmiStandards.map(({ bounds }) => ({
  bmiList: bmiClasses.map((name, place) => ({ name, bmiRange: rangeOf(bounds, place) })),
}));

/**
 * A class ends just below its upper bound, so bounds 18.5 and 24 read "18.5~23.9". The first class
 * has no lower bound, the last no upper.
 */
function rangeOf(bounds: number[], place: number): string {
  const [from, to] = [bounds[place - 1], bounds[place]];
  if (from === undefined) return `<${to}`;
  return to === undefined ? `≥${from}` : `${from}~${(to - 0.1).toFixed(1)}`;
}
