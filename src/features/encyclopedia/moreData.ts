import { decodeQuery } from "@/platform/pages";

/** What of the encyclopaedia a page lists. */
export interface MoreData {
  encyclopediaDomain: string;
  selectTab: string[];
}

/** Reads it from the query `moreData`; null when that is missing or no such record. */
export function readMoreData(query: string | undefined): MoreData | null {
  try {
    const record: unknown = JSON.parse(decodeQuery(query));
    if (typeof record !== "object" || record === null) return null;
    const { encyclopediaDomain = "", selectTab = [] }: Partial<MoreData> = record;
    return { encyclopediaDomain, selectTab: [selectTab].flat() };
  } catch {
    return null;
  }
}
