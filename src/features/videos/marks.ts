import { $baseUrl, $http, messageOf } from "@/api";
import { createLikes } from "@/common/likes";
import { orDone } from "@/common/orDone";
import { videoStill } from "@/common/ossAddress";
import { foundIn } from "@/common/sendOnce";
import { $utils } from "@/common/ults";
import type { Media } from "@/types/video";

const objectType = "Media";

export const likeVideo = createLikes({
  flag: "isLike",
  counts: ["likeCount"],
  send: ({ id, name }: Media) =>
    $http($baseUrl.thumbUp, { objectId: id, objectName: name, objectType }),
  refusal: "点赞发生错误:",
});

export const collectVideo = createLikes({
  flag: "isCollect",
  counts: ["collectCount"],
  send: ({ id, content, isCollect }: Media) =>
    orDone(
      () =>
        $http($baseUrl.insertCollect, { imagePath: videoStill(content), objectId: id, objectType }),
      () =>
        foundIn(
          $http($baseUrl.getCollectVideo, { platformType: 0 }),
          (videos) => (videos ?? []).some((video) => video.id === id) === Boolean(isCollect),
        ),
    ),
  refusal: "收藏发生错误:",
});

const statisticFailures = {
  0: "追加播放量发生错误:",
  1: "追加完播放量发生错误:",
  2: "分享记录添加发生错误:",
};

/** Counts what was done with a video; nobody waits for it. */
export async function countVideo(id: string, type: keyof typeof statisticFailures) {
  const reply = await $http($baseUrl.addVideoFallStatistic, { id, type }).catch(() => null);
  if (reply && reply.code !== 200) {
    $utils.showToast(statisticFailures[type] + messageOf(reply.data));
  }
  return reply?.code === 200;
}
