import { $utils } from "@/common/ults";
import { phone, REFUSED, type PhoneFailure } from "@/platform/phone";

/**
 * A photo of what the live picture shows, fit for uploading; none if the camera has failed. The page
 * explains a refused one.
 */
export async function takePhoto(camera: {
  snapshot(): Promise<string | undefined>;
}): Promise<string | undefined> {
  phone.vibrate("short");
  const photo = await camera.snapshot().catch(({ message, code }: PhoneFailure) => {
    if (code !== REFUSED) $utils.showToast(message);
  });
  return photo ? phone.media.compressImage(photo).catch(() => undefined) : undefined;
}

export async function pickFromAlbum(count: number): Promise<string[]> {
  const choice = { count, sizeType: ["compressed" as const], sourceType: ["album" as const] };
  return (await phone.media.pickImages(choice).catch(() => null)) ?? [];
}
