import { $baseUrl, $http, messageOf, quietly } from "@/api";
import { appEvents } from "@/common/appEvents";
import { createLikes } from "@/common/likes";
import { orDone } from "@/common/orDone";
import { videoStill } from "@/common/ossAddress";
import { foundIn } from "@/common/sendOnce";
import { $utils } from "@/common/ults";
import { onCommunityChange, tellOfLike } from "@/features/posts/changes";
import type { Media } from "@/types/video";

const objectType = "Media";

export const likeVideo = createLikes({
  flag: "isLike",
  counts: ["likeCount"],
  send: ({ id, name }: Media) =>
    $http($baseUrl.thumbUp, { objectId: id, objectName: name, objectType }),
  refusal: "点赞发生错误:",
  tell: ({ id, likeCount }, isLiked) => tellOfLike(objectType, id, isLiked, likeCount),
});

export const collectVideo = createLikes({
  flag: "isCollect",
  counts: ["collectCount"],
  async send({ id, content, isCollect }: Media, isUnsure) {
    const look = () =>
      foundIn(
        $http($baseUrl.getCollectVideo, { platformType: 0 }),
        (videos) => (videos ?? []).some((video) => video.id === id) === Boolean(isCollect),
      );
    // It would turn back what stands already.
    if (isUnsure) {
      const state = await quietly(look);
      if (state.code !== 200 || state.data === null) return { ...state, data: null };
    }
    const collect = { imagePath: videoStill(content), objectId: id, objectType } as const;
    return orDone(() => $http($baseUrl.insertCollect, collect), look);
  },
  refusal: "收藏发生错误:",
  tell({ id, collectCount }, isCollect) {
    appEvents.emit("communityChanged", { kind: "collect", videoId: id, isCollect, collectCount });
  },
});

/** Shows in a feed what was done to its videos on other pages. */
export function followMarks(videos: Media[]) {
  onCommunityChange((change) => {
    for (const video of videos) {
      if (change.kind === "collect" && change.videoId === video.id) {
        video.isCollect = change.isCollect;
        video.collectCount = change.collectCount;
      } else if (change.kind === "like" && change.objectType === objectType) {
        if (change.objectId !== video.id) continue;
        video.isLike = change.isLiked;
        video.likeCount = change.likeCount;
      }
    }
  });
}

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
