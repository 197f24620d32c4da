import { decodeQuery } from "@/platform/pages";
import type { Reply } from "@/types/reply";

/** The comment that a link carries; undefined when the link was cut. */
export function commentInQuery(text: string | undefined): Reply | undefined {
  try {
    const comment: unknown = JSON.parse(decodeQuery(text));
    return comment && typeof comment === "object" ? (comment as Reply) : undefined;
  } catch {
    return undefined;
  }
}
