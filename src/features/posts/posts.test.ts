import { expect, test } from "vitest";
import type { CommunityChange } from "@/types/communityChange";
import type { Dynamic } from "@/types/dynamic";
import type { Reply } from "@/types/reply";
import { showChange } from "./posts";

const comment = (fields: Partial<Reply>): CommunityChange => ({
  kind: "comment",
  comment: { objectType: "Dynamic", objectId: "7", ...fields } as Reply,
});
const like = (objectType: string, objectId: string): CommunityChange => ({
  kind: "like",
  objectType,
  objectId,
  isLiked: true,
  likeCount: 5,
});

test.each<[string, CommunityChange, object]>([
  ["a comment on it", comment({}), { replyCount: 3 }],
  ["a reply under its comment", comment({ stairReplyId: "c1" }), { replyCount: 2 }],
  ["a comment on a video of the same id", comment({ objectType: "Media" }), { replyCount: 2 }],
  ["its like", like("Dynamic", "7"), { isFavour: true, likeCount: 5, favour: 5 }],
  ["a like of another post", like("Dynamic", "8"), { isFavour: false, likeCount: 4 }],
  ["a like of a comment of the same id", like("Reply", "7"), { isFavour: false, likeCount: 4 }],
])("a card follows %s", (_, change, shown) => {
  const post = { id: "7", replyCount: 2, isFavour: false, likeCount: 4, favour: 4 } as Dynamic;
  showChange(post, change);
  expect(post).toMatchObject(shown);
});
