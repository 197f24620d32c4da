import type { Reply } from "@/types/reply";
import type { CommunityChange } from "@/types/communityChange";

/** Gives a like to the records that it is about, wherever it was given. */
export function showLike(replies: Reply[], change: CommunityChange) {
  if (change.kind !== "like" || change.objectType !== "Reply") return;
  for (const reply of replies) {
    if (reply.id !== change.objectId) continue;
    reply.isUserLike = change.isLiked;
    reply.likeCount = change.likeCount;
  }
}

/** Puts a new reply under its comment, where that is shown. Tells whether it is. */
export function showReply(comments: Reply[], reply: Reply): boolean {
  const shown = comments.filter(({ id }) => id === reply.stairReplyId);
  for (const comment of shown) {
    comment.children = [reply, ...(comment.children ?? [])];
    comment.childrenTotalNum = (comment.childrenTotalNum ?? 0) + 1;
  }
  return shown.length > 0;
}
