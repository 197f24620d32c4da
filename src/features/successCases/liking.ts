import type { ApiResponse } from "@/api";
import { appEvents } from "@/common/appEvents";
import { createLikes } from "@/common/likes";
import { followLikes } from "@/features/posts/changes";
import type { LikeReply } from "@/types/like";
import type { SuccessCase } from "@/types/successCase";

/** Likes of success cases in a list. Other pages that show them follow. */
export const createCaseLikes = <
  Story extends SuccessCase & Record<Count, number>,
  Count extends "favour" | "likeCount",
>(options: {
  counts: Count[];
  send: (story: Story) => Promise<ApiResponse<LikeReply>>;
  refusal: string;
}) =>
  createLikes({
    ...options,
    flag: "isFavour",
    tell: ({ id, favour }: Story, isLiked) => tellOfLike(id, isLiked, favour),
  });

export function tellOfLike(objectId: string, isLiked: boolean, likeCount: number) {
  appEvents.emit("communityChanged", {
    kind: "like",
    objectType: "Case",
    objectId,
    isLiked,
    likeCount,
  });
}

/** Shows in a list what was done to its cases on other pages. */
export const followCases = (rows: SuccessCase[]) => followLikes("Case", rows);
