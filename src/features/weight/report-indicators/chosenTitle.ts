import type { AnalysisTitle } from "@/types/healthReport";

/** Of several titles with one code the last counts. An indicator without any opens no tab. */
export const chosenTitle = (
  titles: AnalysisTitle[],
  code: string,
): AnalysisTitle | Record<string, never> =>
  titles.filter((title) => title.code === code).at(-1) ?? {};
