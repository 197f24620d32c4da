import type { PreviewMediaMsg } from "@/types/previewMedia";

export interface Medium {
  kind: "video" | "image" | "unknown";
  url: string;
}

/** Where records of any sort say what they are, and where it is. */
export type MediaKeys = Pick<
  PreviewMediaMsg,
  "mediaTypeKey" | "mediaUrlKey" | "mediaVideoKey" | "mediaImageKey"
>;

/** Kinds are the same whether they come as numbers or as texts. */
export function readMedia(records: object[], keys: MediaKeys): Medium[] {
  const kinds: Record<string, Medium["kind"] | undefined> = {
    [keys.mediaImageKey]: "image",
    [keys.mediaVideoKey]: "video",
  };
  return records.map((record) => {
    const fields: Record<string, unknown> = { ...record };
    return {
      kind: kinds[String(fields[keys.mediaTypeKey])] ?? "unknown",
      url: String(fields[keys.mediaUrlKey] ?? ""),
    };
  });
}
