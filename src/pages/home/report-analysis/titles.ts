import { decodeQuery } from "@/platform/pages";
import type { AnalysisTitle } from "@/types/healthReport";

/** A link can be cut short on its way. */
function parse(text: string | undefined): unknown {
  try {
    return JSON.parse(decodeQuery(text));
  } catch {
    return undefined;
  }
}

const isTitle = (value: unknown): value is AnalysisTitle =>
  typeof value === "object" && value !== null && "code" in value && "name" in value;

export const titleFrom = (text: string | undefined): AnalysisTitle | undefined => {
  const title = parse(text);
  return isTitle(title) ? title : undefined;
};

export function titlesFrom(text: string | undefined): AnalysisTitle[] {
  const titles = parse(text);
  return Array.isArray(titles) ? titles.filter(isTitle) : [];
}
