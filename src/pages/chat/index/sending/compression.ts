const MB = 1024 * 1024;

/** The quality at which a photo is uploaded; none where it goes as it is. */
export function pictureQuality(path: string, bytes: number): number | undefined {
  if (!path.toLowerCase().includes(".jpg") || bytes <= MB) return undefined;
  if (bytes >= 10 * MB) return 30;
  return bytes >= 5 * MB ? 40 : 60;
}
