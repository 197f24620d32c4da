import { decodeQuery } from "@/platform/pages";

/** A record that a page was handed whole in its query; undefined if it can't be read. */
export function queryRecord<Handed>(text: string | undefined): Partial<Handed> | undefined {
  try {
    const handed: unknown = JSON.parse(decodeQuery(text));
    return typeof handed === "object" && handed ? handed : undefined;
  } catch {
    return undefined;
  }
}
