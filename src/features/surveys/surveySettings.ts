import { messageOf, type ApiResponse } from "@/api";
import type { Survey, SurveyResult } from "@/types/survey";

/** In what the pages differ that show a survey. */
export interface SurveySettings {
  /** Missing where the page's address names no survey. */
  load?: () => Promise<ApiResponse<Survey | null>>;
  /** What the user is told then. */
  nothingToLoad: string;
  /** What goes along with the answers. */
  result: Pick<SurveyResult, "code" | "recommendId" | "recommendUserId"> & { objectId?: string };
  /** What a refused submission says, from the `data` of the reply. */
  refusal: (data: unknown) => string;
  /** Once the answers have been accepted. */
  leave: () => unknown;
}

/** The server's words, and then what it names as not filled in. */
export function refusalWithGaps(data: unknown): string {
  const gaps: unknown = Reflect.get(Object(data), "noFilled");
  return `上传失败:${messageOf(data)}${gaps ? JSON.stringify(gaps) : ""}`;
}
