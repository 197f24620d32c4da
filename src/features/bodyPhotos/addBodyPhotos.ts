import { $baseUrl, $http } from "@/api";
import { foundIn, sendOnce } from "@/common/sendOnce";

export const addBodyPhotos = sendOnce({
  name: "bodyPhotos",
  send: (photos) => $http($baseUrl.addPhotoBefore, photos),
  find: ({ mediaList }) =>
    foundIn(
      $http($baseUrl.getBodyPictureById, {}),
      (latest) => latest?.mediaList?.join() === mediaList.join(),
    ),
});
