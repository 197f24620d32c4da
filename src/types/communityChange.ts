import type { Dynamic } from "./dynamic";
import type { Reply } from "./reply";

/** What a page has done to, or learnt of, something that other open pages may show too. */
export type CommunityChange =
  | { kind: "like"; objectType: string; objectId: string; isLiked: boolean; likeCount: number }
  | { kind: "collect"; videoId: string; isCollect: boolean; collectCount: number }
  | { kind: "comment"; comment: Reply }
  | { kind: "post"; post: Dynamic };
