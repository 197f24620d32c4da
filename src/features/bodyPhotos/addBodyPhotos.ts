import { $baseUrl, $http } from "@/api";
import { foundIn, sendOnce } from "@/common/sendOnce";
import { newestSince } from "@/features/records/newestSince";

export const addBodyPhotos = sendOnce({
  name: "bodyPhotos",
  send: (photos) => $http($baseUrl.addPhotoBefore, photos),
  find: ({ mediaList }, since) =>
    foundIn($http($baseUrl.getBodyShapeRecord, newestSince(since)), (records) =>
      records?.list?.some((record) => record.mediaList?.join() === mediaList.join()),
    ),
});
