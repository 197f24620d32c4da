import { $baseUrl, $http } from "@/api";
import { createLikes } from "@/common/likes";
import { $utils } from "@/common/ults";
import type { Reply } from "@/types/reply";
import { tellOfLike } from "../changes";
import { isOfVideo } from "./sending";

/** The page of a thread tells more of what is liked than the lists of comments do. */
const send = (reply: Reply, _isUnsure: boolean, isListed: boolean) =>
  $http($baseUrl.thumbUp, {
    objectId: reply.id,
    objectName: isOfVideo(reply) && isListed ? "Media" : (reply.content ?? ""),
    objectType: "Reply",
    toUserObjectId: reply.userObjectId,
    toUserObjectImagePath: reply.userObjectImagePath,
    toUserObjectNickName: reply.userObjectNickName,
    toUserType: !isListed && reply.userType === 2 ? 1 : 0,
  });

function remind(reply: Reply, isLiked: boolean) {
  const { userObjectId, userObjectNickName, userObjectImagePath, userObjectType } = reply;
  const author = { userObjectId, userObjectNickName, userObjectImagePath, userObjectType };
  if (reply.objectType !== "Dynamic") return;
  if (isLiked) {
    const addressee = { ...author, userType: 0 as const };
    void $utils.addSnsRemind(reply.objectId, ["TO_VIEW_LIKE"], null, addressee);
  } else void $utils.cancelSnsRemind(reply.objectId, ["TO_VIEW_LIKE"], null, userObjectId);
}

const common = {
  flag: "isUserLike",
  counts: ["likeCount"] as ["likeCount"],
  send,
  tell: ({ id, likeCount }: Reply, isLiked: boolean) => tellOfLike("Reply", id, isLiked, likeCount),
} as const;

const likeUnderVideo = createLikes({ ...common, refusal: "点赞发生错误:" });

const likeElsewhere = createLikes({
  ...common,
  refusal: "点赞失败:",
  done(reply: Reply, isLiked) {
    $utils.showToast(isLiked ? "点赞成功" : "取消点赞成功");
    remind(reply, isLiked);
  },
});

/** Turns the user's like of a comment or reply around. */
export const likeComment = (reply: Reply, isListed: boolean) =>
  isOfVideo(reply) ? likeUnderVideo(reply, isListed) : likeElsewhere(reply, isListed);
