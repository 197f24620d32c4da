import type { BroadcastingDevice } from "./settings";

/** A scale that tells its weight to everyone near by. */
export interface Scale {
  kind: "TESC" | "WK";
  /** kg */
  weight: number;
  name?: string;
}

const kinds = {
  TESC: { code: "0002", stepsPerKg: 10 },
  WK: { code: "0a11", stepsPerKg: 100 },
};
const RESISTANCE = 4800;
const hex16 = (value: number) => Math.round(value).toString(16).padStart(4, "0");

/** The advertisement of a scale, as hex text. Only a settled weight is meant to be kept. */
export function scaleFrame({ kind, weight }: Scale, isSettled: boolean): string {
  const { code, stepsPerKg } = kinds[kind];
  const flags = isSettled ? "01" : "00";
  return `c000${hex16(weight * stepsPerKg)}${hex16(RESISTANCE)}${code}${flags}`;
}

/** Somebody steps on the scale: the weight swings before it settles. */
export function weighing(scale: Scale): BroadcastingDevice {
  const swings = [0.35, 0.8, 1.04, 0.98, 1].map((part) =>
    scaleFrame({ ...scale, weight: scale.weight * part }, false),
  );
  return { name: scale.name ?? "", frames: [...swings, scaleFrame(scale, true)] };
}
