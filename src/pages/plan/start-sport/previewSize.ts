import type { CameraSize } from "@/platform/phone";

/** The size whose shape comes closest to a box; `ratio` is that of its height to its width. */
export function previewSize(sizes: CameraSize[], ratio: number): CameraSize | undefined {
  const distance = ({ width, height }: CameraSize) => Math.abs(ratio - width / height);
  return sizes.reduce<CameraSize | undefined>(
    (best, size) => (best && distance(best) <= distance(size) ? best : size),
    undefined,
  );
}
