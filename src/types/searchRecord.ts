/** What was searched for: videos, or goods for points. */
export type SearchKind = "media" | "productPoint";

export interface SearchRecord {
  id: string;
  content: string;
}
