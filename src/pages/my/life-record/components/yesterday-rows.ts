import { getNull, pointCut } from "@/features/records/changes";
import type { YesterdayRecord } from "@/types/lifeRecord";

const sleepNames: Record<number, string> = { 1: "失眠", 2: "浅眠" };

/** A summary's lines, each with its label; the last value is a change, where there is one. */
export const yesterdayRows = (
  record: YesterdayRecord,
): [label: string, value: string | number, change?: number][] => [
  ["减肥天数:", `${getNull(record.fatReductionDay)}天`],
  ["初始体重(kg):", getNull(record.originalWeight)],
  ["累计减重(kg):", getNull(record.totalDiffWeight)],
  ["今晨体重(kg):", getNull(record.weight)],
  ["相比昨晨(kg):", record.diffWeight ? pointCut(record.diffWeight) : "--", record.diffWeight],
  ["饮水总量(ml):", getNull(record.drinkTotalAmount)],
  ["睡眠质量:", sleepNames[Number(record.sleepQuality)] ?? "睡得香"],
  ["大便次数:", `${getNull(record.defecateCount)}次`],
  ["作息时间:", `${record.sleepDate ?? ""}~${record.wakeDate ?? ""}`],
  ["昨日情绪:", getNull(record.emotionFractionStr)],
  ["运动时长(分钟):", record.sportTime],
  ["运动情况:", record.sportDesc || "无"],
];
