import type { ApiResponse } from "@/api";
import { createLikes } from "@/common/likes";
import { followLikes, tellOfLike } from "@/features/posts/changes";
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
    tell: ({ id, favour }: Story, isLiked) => tellOfLike("Case", id, isLiked, favour),
  });

/** Shows in a list what was done to its cases on other pages. */
export const followCases = (rows: SuccessCase[]) => followLikes("Case", rows);
