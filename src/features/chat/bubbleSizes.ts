/** In layout units, of which 750 span the screen. */
export interface Size {
  width: number;
  height: number;
}

const scaled = ({ width, height }: Size, factor: number): Size => ({
  width: width * factor,
  height: height * factor,
});

/** Grows with the length of the recording, up to some 40 seconds. */
export const voiceWidth = (seconds = 0): number => Math.min((seconds * 400) / 60 + 130, 400);

/** All landscape pictures are equally wide, all others equally high. */
export const pictureSize = (picture: Size): Size =>
  scaled(picture, picture.width > picture.height ? 450 / picture.width : 540 / picture.height);

const VIDEO_LIMIT = 525;

export function videoSize(frame: Size): Size {
  const size = scaled(frame, 0.7);
  const { width, height } =
    size.width > VIDEO_LIMIT ? scaled(size, VIDEO_LIMIT / size.width) : size;
  return { width, height: Math.min(height, VIDEO_LIMIT) };
}
