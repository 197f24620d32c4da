import type { GirthKey, GirthRecord } from "@/types/girth";

export const girths: { name: string; key: GirthKey; imgPath: string }[] = [
  { name: "腰围", key: "waistline", imgPath: "waistline-example.png" },
  { name: "臀围", key: "hips", imgPath: "hips-example.png" },
  { name: "大腿围", key: "thigh", imgPath: "thigh-example.png" },
  { name: "手臂围", key: "arm", imgPath: "arm-example.png" },
];

/** In cm: what was typed, or the number of the last clock-in. 0 stands for none. */
export type GirthValues = Record<GirthKey, string | number>;

export const noGirths = (): GirthValues => ({ waistline: 0, hips: 0, thigh: 0, arm: 0 });

/** What may stand in a field while it is typed: up to three digits and one decimal. */
export const isGirthText = (text: string) => /^\d{0,3}(\.\d?)?$/.test(text);

export const isFilledIn = (values: GirthValues) =>
  Object.values(values).every((value) => value !== "" && value !== 0);

export const isInRange = (value: string | number) => Number(value) > 1 && Number(value) <= 200;

export const recordOf = ({ waistline, hips, thigh, arm }: GirthValues): GirthRecord => ({
  bodyWaistline: waistline,
  bodyHips: hips,
  bodyThigh: thigh,
  bodyArm: arm,
});
