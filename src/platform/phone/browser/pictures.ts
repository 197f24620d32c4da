import { PhoneFailure } from "../phone";

const LONG_SIDE = 1920;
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
export async function compressPhoto(photo: File): Promise<File> {
  if (photo.type !== "image/jpeg") return photo;
  const url = URL.createObjectURL(photo);
  try {
    const picture = await loadPicture(url);
    const { naturalWidth: width, naturalHeight: height } = picture;
    const scale = Math.min(1, LONG_SIDE / Math.max(width, height));
    const area = { left: 0, top: 0, width, height };
    const smaller = await draw(picture, area, photo.type, scale);
    return smaller.size < photo.size ? new File([smaller], photo.name, photo) : photo;
  } catch {
    return photo;
  } finally {
    URL.revokeObjectURL(url);
  }
}

/** Part of a picture or of a video's present frame, as a file. */
export async function draw(
  source: HTMLImageElement | HTMLVideoElement,
  { left, top, width, height }: { left: number; top: number; width: number; height: number },
  type: string,
  scale = 1,
): Promise<Blob> {
  const canvas = document.createElement("canvas");
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  canvas
    .getContext("2d")
    ?.drawImage(source, left, top, width, height, 0, 0, canvas.width, canvas.height);
  const drawn = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, QUALITY));
  if (!drawn) throw new PhoneFailure("图片无法处理");
  return drawn;
}
