import { decodeQuery } from "@/platform/pages";

/** The pictures that a lesson has sent along; none when they can't be read. */
export function readCourseware(query: string | undefined): string[] {
  try {
    const sent: unknown = JSON.parse(decodeQuery(query));
    return Array.isArray(sent) ? sent.filter((picture) => typeof picture === "string") : [];
  } catch {
    return [];
  }
}
