import { PhoneFailure } from "../phone";

const LONG_SIDE = 1920;
/** More than this not every phone can draw. */
const LONGEST_SIDE = 4096;
const QUALITY = 0.8;

export async function loadPicture(url: string): Promise<HTMLImageElement> {
  const picture = new Image();
  picture.src = url;
  await picture.decode().catch(() => {
    throw new PhoneFailure("图片无法读取");
  });
  return picture;
}

/**
 * A photo fit for a phone's connection. What is small, no photo or too much for this phone stays
 * as it is.
 */
export const compressPhoto = (photo: File): Promise<File> =>
  compress(photo, QUALITY, LONG_SIDE).catch(() => photo);

/** What isn't a photo, or wouldn't get smaller, stays as it is. */
export async function compress(
  photo: File,
  quality: number,
  longSide = LONGEST_SIDE,
): Promise<File> {
  if (photo.type !== "image/jpeg") return photo;
  const url = URL.createObjectURL(photo);
  try {
    const picture = await loadPicture(url);
    const { naturalWidth: width, naturalHeight: height } = picture;
    const scale = Math.min(1, longSide / Math.max(width, height));
    const area = { left: 0, top: 0, width, height };
    const smaller = await draw(picture, area, photo.type, { scale, quality });
    return smaller.size < photo.size ? new File([smaller], photo.name, photo) : photo;
  } finally {
    URL.revokeObjectURL(url);
  }
}

/** Part of a picture or of a video's present frame, as a file. */
export async function draw(
  source: HTMLImageElement | HTMLVideoElement,
  { left, top, width, height }: { left: number; top: number; width: number; height: number },
  type: string,
  { scale = 1, quality = QUALITY } = {},
): Promise<Blob> {
  const canvas = document.createElement("canvas");
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  canvas
    .getContext("2d")
    ?.drawImage(source, left, top, width, height, 0, 0, canvas.width, canvas.height);
  return contentOf(canvas, type, quality);
}

export async function contentOf(
  canvas: HTMLCanvasElement,
  type: string,
  quality?: number,
): Promise<Blob> {
  const drawn = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality));
  if (!drawn) throw new PhoneFailure("图片无法处理");
  return drawn;
}
