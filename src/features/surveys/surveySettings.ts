import type { ApiResponse } from "@/api";
import type { Survey, SurveyResult } from "@/types/survey";

/** In what the pages differ that show a survey. */
export interface SurveySettings {
  /** Missing where the page's address names no survey. */
  load?: () => Promise<ApiResponse<Survey>>;
  /** What the user is told then. */
  nothingToLoad: string;
  /** What goes along with the answers. */
  result: Pick<SurveyResult, "code" | "recommendId" | "recommendUserId">;
  /** What a refused submission says, from the `data` of the reply. */
  refusal: (data: unknown) => string;
  /** Once the answers have been accepted. */
  leave: () => unknown;
}
