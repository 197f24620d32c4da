import { $baseUrl, $http } from "@/api";
import { createLikes } from "@/common/likes";
import { $utils } from "@/common/ults";
import { tellOfLike } from "@/features/posts/changes";
import type { ExcellentCase } from "@/types/mealPlan";

/** Likes of example meals. The list says what has happened, the details only what has failed. */
export const createExampleLikes = (place: "list" | "details") =>
  createLikes({
    flag: "isFavour",
    counts: ["favour"],
    send: (example: ExcellentCase) =>
      $http($baseUrl.thumbUp, {
        objectId: example.id,
        objectName: place === "list" ? example.content : example.name,
        objectType: "MenuExample",
        toUserObjectId: example.sourceId,
        toUserObjectImagePath: example.sourceUserImagePath,
        toUserObjectNickName: example.sourceName,
        toUserType: 0,
      }),
    refusal: place === "list" ? "" : "点赞发生错误:",
    tell: ({ id, favour }, isLiked) => tellOfLike("MenuExample", id, isLiked, favour),
    done(_, isLiked) {
      if (place === "list") $utils.showToast(isLiked ? "点赞成功" : "取消点赞成功");
    },
  });
