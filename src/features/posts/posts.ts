import { watch } from "vue";
import type { ApiResponse } from "@/api";
import { createPagedList, type PagedList } from "@/common/pagedList";
import { useDiscoverStore } from "@/store";
import type { CommunityChange } from "@/types/communityChange";
import type { Dynamic } from "@/types/dynamic";
import type { Page } from "@/types/page";
import { onCommunityChange } from "./changes";

/** Shows on a post what was done to it on another page. */
export function showChange(post: Dynamic, change: CommunityChange) {
  if (change.kind === "comment") {
    const { objectType, objectId, stairReplyId } = change.comment;
    if (objectType !== "Dynamic" || objectId !== post.id || stairReplyId) return;
    post.replyCount = (post.replyCount ?? 0) + 1;
  } else if (change.kind === "post") {
    if (change.post.id !== post.id) return;
    const { browseCount, isFavour, likeCount, favour, replyCount } = change.post;
    Object.assign(post, { browseCount, isFavour, likeCount, favour, replyCount });
  } else if (change.kind === "like") {
    if (change.objectType !== "Dynamic" || change.objectId !== post.id) return;
    post.isFavour = change.isLiked;
    post.likeCount = post.favour = change.likeCount;
  }
}

/** The posts of a page, for `dynamic-essence` to draw. They follow what other pages do to them. */
export function usePosts<Query>(pages: {
  query?: () => Query;
  ask: (pageIndex: number, query: Query) => Promise<ApiResponse<Page<Dynamic>>>;
  refusal?: string;
}): PagedList<Dynamic> {
  const posts = createPagedList({ ...pages, last: "hasNextPage", id: ({ id }) => id });

  onCommunityChange((change) => {
    for (const post of posts.rows) showChange(post, change);
  });
  watch(
    () => useDiscoverStore().dynamicListClearDeleteId,
    (deleted) => {
      const post = posts.rows.find(({ id }) => id === deleted?.deleteObjectId);
      if (post) void posts.remove(post);
    },
  );
  return posts;
}
