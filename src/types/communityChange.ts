import type { Reply } from "./reply";

/** What the user has done to something that other open pages may show too. */
export type CommunityChange =
  | { kind: "like"; objectType: string; objectId: string; isLiked: boolean; likeCount: number }
  | { kind: "comment"; comment: Reply };
