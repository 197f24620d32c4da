import type { LatestWeighRecord } from "@/types/weightRecord";

/** A change in kg with the arrow of its direction. */
export function diffFormat(change: unknown): string {
  if (change === null) return "--";
  if (typeof change !== "number" || Number.isNaN(change)) return "未知";
  const arrow = change > 0 ? "↑" : change < 0 ? "↓" : "";
  return arrow + Math.abs(change);
}

type Way = Pick<LatestWeighRecord, "originalWeight" | "bodyWeight" | "targetWeight">;

/** How much of the way to the target is done, in whole per cent. */
export function weightPercent({ originalWeight, bodyWeight, targetWeight }: Way): number {
  if (!originalWeight || !bodyWeight || !targetWeight) return 0;
  const done = (originalWeight - bodyWeight) / (originalWeight - targetWeight);
  return done > 0 ? Math.floor(Math.min(done, 1) * 100) : 0;
}
