export interface Segment {
  type: "text" | "video";
  /** HTML, or the video's address. */
  value: string;
}

const VIDEO = /(<video[^>]*><\/video>)/;

/** Parts a product's description at its videos, so that each gets a player of ours. */
export const splitDescription = (html: string | null | undefined): Segment[] =>
  (html ?? "")
    .split(VIDEO)
    .filter(Boolean)
    .map((value) =>
      VIDEO.test(value) ? { type: "video", value: sourceOf(value) } : { type: "text", value },
    );

const sourceOf = (element: string) => /src=["']?([^"']*)/i.exec(element)?.[1] ?? "";
