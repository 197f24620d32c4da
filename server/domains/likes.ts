/*
 * Keeps who likes what in one store for all members, which other domains ask for counts. Other
 * domains can put a check for their kind of thing into likeChecks, and a like runs it before
 * anything changes.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../api";
import { shared } from "../records";
import { refuse } from "../refusal";
import type { Member } from "./members";

/** Who likes a thing, by the thing's kind and id. */
const likes = shared(() => new Map<string, Set<string>>());

const likersOf = (objectType: string, objectId: string): Set<string> => {
  const key = `${objectType} ${objectId}`;
  // A new set is stored at once, so a liker added by the caller is kept.
  const likers = likes().get(key) ?? new Set();
  likes().set(key, likers);
  return likers;
};

export const likeCount = (objectType: string, objectId: string) =>
  likersOf(objectType, objectId).size;

export const isLikedBy = (member: Member | undefined, objectType: string, objectId: string) =>
  member !== undefined && likersOf(objectType, objectId).has(member.id);

export const forgetLikes = (objectType: string, objectId: string) =>
  likes().delete(`${objectType} ${objectId}`);

/** By kind of thing: refuses a member who can't see it. */
export const likeChecks = new Map<string, (objectId: string, member: Member) => void>();

export const handlers = [
  on($baseUrl.thumbUp).forMember(({ member, data }) => {
    if (!data.objectType || !data.objectId) throw refuse("点赞的内容不存在");
    // A check stops the like by throwing; a kind without one passes.
    likeChecks.get(data.objectType)?.(data.objectId, member);
    const likers = likersOf(data.objectType, data.objectId);
    // Deleting tells whether she was a liker: if so the like is now gone, if not it is added.
    const isLiked = !likers.delete(member.id);
    if (isLiked) likers.add(member.id);
    return { likeStatus: isLiked ? 1 : 0 };
  }),
];
