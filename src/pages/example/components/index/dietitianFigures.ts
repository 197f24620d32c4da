/*
 * Formats a dietitian's totals as two lines, counting missing figures as zero.
 */
import type { Dietitian } from "@/types/dietitian";

export const dietitianFigures = ({ doingUserCount, totalDiffWeight }: Dietitian): string[] => [
  `正式学员${doingUserCount ?? 0}位`,
  `帮助减脂${(totalDiffWeight ?? 0).toFixed(1)}kg`,
];
