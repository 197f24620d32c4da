import { $baseUrl, $http } from "@/api";
import { createLikes } from "@/common/likes";
import { $utils } from "@/common/ults";
import type { Dynamic } from "@/types/dynamic";
import type { LikeRequest } from "@/types/like";
import { tellOfLike } from "./changes";

const send = (
  post: Dynamic,
  { name, ownerType }: { name?: string | null; ownerType: LikeRequest["toUserType"] },
) =>
  $http($baseUrl.thumbUp, {
    objectId: post.id,
    objectName: name ?? "",
    objectType: "Dynamic",
    toUserObjectId: post.ownerId,
    toUserObjectImagePath: post.ownerImagePath,
    toUserObjectNickName: post.ownerName,
    toUserType: ownerType,
  });

const common = {
  flag: "isFavour" as const,
  counts: ["likeCount", "favour"] as ("likeCount" | "favour")[],
  refusal: "点赞发生错误:",
  tell: ({ id, likeCount }: Dynamic, isLiked: boolean) =>
    tellOfLike("Dynamic", id, isLiked, likeCount),
};

export const likeInList = createLikes({
  ...common,
  send: (post: Dynamic) => send(post, { name: post.name, ownerType: 0 }),
});

/** Among the posts of one dietitian. */
export const likeOfDietitian = createLikes({
  ...common,
  send: (post: Dynamic) => send(post, { name: "Media", ownerType: 1 }),
});

/** The author hears of it. */
export const likeOnPage = createLikes({
  ...common,
  send: (post: Dynamic) =>
    send(post, { name: post.content, ownerType: post.ownerUserType === "User" ? 0 : 1 }),
  done(post, isLiked) {
    if (isLiked) void $utils.addSnsRemind(post.id, ["TO_VIEW_LIKE"], null);
    else void $utils.cancelSnsRemind(post.id, ["TO_VIEW_LIKE"], null, null);
  },
});
