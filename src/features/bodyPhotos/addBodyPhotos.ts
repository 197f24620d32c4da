import { $baseUrl, $http } from "@/api";
import { sendOnce } from "@/common/sendOnce";
import { newestSince } from "@/features/records/newestSince";
import type { BodyPhotoRecord, NewBodyPhotos } from "@/types/bodyPhoto";

const isSame = (photos: string[] | null, others: string[]) => photos?.join() === others.join();

const addOnce = sendOnce<"bodyPhotos", BodyPhotoRecord | null>({
  name: "bodyPhotos",
  send: (photos) => $http($baseUrl.addPhotoBefore, photos),
  async find({ mediaList }, since) {
    const reply = await $http($baseUrl.getBodyShapeRecord, newestSince(since));
    if (reply.code !== 200) return reply;
    const arrived = reply.data?.list?.find((record) => isSame(record.mediaList, mediaList));
    return { ...reply, data: arrived };
  },
  // Photos that are picked anew have new addresses.
  wishOf: ({ mediaType, isSend }) => [mediaType, isSend],
});

/** Photos that had arrived after all give way to those that were picked since. */
export async function addBodyPhotos(photos: NewBodyPhotos) {
  const reply = await addOnce(photos);
  const arrived = reply.code === 200 ? reply.data : null;
  const { mediaList } = photos;
  if (!arrived || isSame(arrived.mediaList, mediaList)) return reply;
  return $http($baseUrl.updateBodyPicture, { id: arrived.id, mediaList });
}
