import { rpx } from "@/platform/layout";

/** The object store resizes a picture, and gives a frame of a video, when the address asks for it. */
const ask = (url: string, process: string) =>
  `${url}${url.includes("?") ? "&" : "?"}x-oss-process=${process}`;

const asked = /([?&]x-oss-process=)([^&#]*)/;

/** A picture's address, for a copy that fills this size in px. */
export function clearOssPathTo(url: string, width: number, height: number): string {
  if (!url) return url;
  if (!asked.test(url)) return ask(url, `image/resize,m_fill,w_${width},h_${height}`);
  return url.replace(
    asked,
    (_, key: string, process: string) =>
      key + process.replace(/w_\d*/, `w_${width}`).replace(/h_\d*/, `h_${height}`),
  );
}

/** A picture's address, for a copy that fits into this size in px. */
export const smallCopy = (url: string, width: number, height: number): string =>
  url && ask(url, `image/resize,w_${width},h_${height}`);

/** The address of a video's frame, as a picture. */
export const videoStill = (url: string, atMs = 0): string =>
  url && ask(url, `video/snapshot,t_${atMs},f_jpg,w_800,m_fast`);

const dots = (units: number) => Math.round(rpx(units) * Math.min(devicePixelRatio, 3));

/** The address of a copy that is as sharp as a place of this size in rpx can show. */
export const pictureFor = (url: string | null | undefined, width: number, height = width): string =>
  clearOssPathTo(url ?? "", dots(width), dots(height));

/** The same for a place that is as high as the picture needs. */
export const wholePictureFor = (url: string, width: number): string =>
  !url || asked.test(url) ? url : ask(url, `image/resize,w_${dots(width)}`);
