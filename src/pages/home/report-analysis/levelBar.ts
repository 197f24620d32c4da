import type { AnalysisDetail } from "@/types/healthReport";

/** Neither the body's shape nor its age lies on a scale. */
export const hasLevelBar = ({ richText, code, bodyConditionStandardVoList }: AnalysisDetail) =>
  !!bodyConditionStandardVoList?.length && richText !== "身体体型" && code !== "BodyAge";

/** The levels from left to right. A label tells where its level ends. */
export function levelBar({ bodyConditionStandardVoList, level, richText }: AnalysisDetail) {
  const levels = bodyConditionStandardVoList ?? [];
  return levels.map(({ name, maxValue, bgColor, level: own }, place) => ({
    label: maxValue ?? name,
    isLabelShown: place < levels.length - 1 || richText === "基础代谢",
    isActive: own === level,
    bgColor,
  }));
}
