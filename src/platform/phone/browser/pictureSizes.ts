import type { CameraSize } from "../phone";

/** Browsers name none. Larger ones only warm the phone. */
const common = [
  [1920, 1080],
  [1440, 1080],
  [1280, 960],
  [1280, 720],
  [640, 480],
] as const;

export function sizesUpTo(largest: CameraSize): CameraSize[] {
  const sizes = common
    .map(([width, height]) => ({ width, height }))
    .filter(({ width, height }) => width <= largest.width && height <= largest.height);
  return sizes.length > 0 ? sizes : [largest];
}

/** What a box shows of a picture that fills it, enlarged about its middle. */
export function visiblePart(picture: CameraSize, box: CameraSize, enlarged: number) {
  const scale = Math.max(box.width / picture.width, box.height / picture.height) * enlarged;
  const width = box.width / scale || picture.width;
  const height = box.height / scale || picture.height;
  return { left: (picture.width - width) / 2, top: (picture.height - height) / 2, width, height };
}
