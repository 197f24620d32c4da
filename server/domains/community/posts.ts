/*
 * Keeps all posts in one shared array and settles who sees them and in what form they reach the
 * app. `findPost` joins looking up with the check of visibility, so callers get a post that the
 * reader may see or a refusal. Likes and comments are stored elsewhere under the post's id and are
 * read afresh for each showing and ranking. Deleting a post therefore has to clear them too.
 */
import type { Dayjs } from "dayjs";
import type { Dynamic, MaterialItem, RewardMoneyLog } from "@/types/dynamic";
import { timeText } from "../../history";
import { shared } from "../../records";
import { refuse } from "../../refusal";
import { forgetLikes, isLikedBy, likeChecks, likeCount } from "../likes";
import type { Member } from "../members";
import { commentsOn, likesOf, removeThread, shownComment } from "./comments";
import { badgeOf, isPersonOf, personOf } from "./people";
import { seedPosts } from "./postSeeds";

export interface Post {
  readonly id: string;
  /** A member, one of her other names, or a dietitian. */
  readonly authorId: string;
  readonly title: string;
  readonly content: string;
  /** Empty unless the author chose one. */
  readonly cover: string;
  readonly editType: 0 | 1;
  /**
   * The order is the order of display. Type 0 is a video, 1 a picture, and 2 a text that stands in
   * `materialUrl`.
   */
  readonly mediaList: MaterialItem[];
  /**
   * 0 is for everyone, 1 for the author alone.
   */
  readonly publicStatus: 0 | 1;
  readonly isEssence: boolean;
  readonly at: Dayjs;
  /**
   * The one field that may change: opening the post's details raises it.
   */
  reads: number;
  /** Likes of people whom nobody knows here. */
  readonly likes: number;
  readonly rewards: RewardMoneyLog[];
}

/** The newest first. */
export const posts = shared(seedPosts);

/**
 * Without a reader just public posts pass. A private post of the company is visible to all staff,
 * because it is one of their identities.
 */
export const isVisible = (post: Post, reader: Member | undefined) =>
  post.publicStatus === 0 || isPersonOf(reader, post.authorId);

/**
 * A hidden post is refused in the same words as a missing one, so the answer doesn't reveal that
 * it exists.
 */
export function findPost(id: string, reader: Member | undefined): Post {
  const post = posts().find((one) => one.id === id);
  if (!post || !isVisible(post, reader)) throw refuse("这篇成长日记已删除或不可见");
  return post;
}

// Gives the likes the same check, so that a post hidden from a member can't be liked by her.
likeChecks.set("Dynamic", findPost);

export function removePost(post: Post) {
  // Needs the stored object itself: for a copy `indexOf` gives -1, and `splice` would then remove
  // the last post.
  posts().splice(posts().indexOf(post), 1);
  removeThread("Dynamic", post.id);
  forgetLikes("Dynamic", post.id);
}

const likesOfPost = ({ id, likes }: Post) => likes + likeCount("Dynamic", id);

/**
 * A comment weighs as much as three likes, and replies don't count: 20 likes and 4 comments make
 * 32.
 */
export const popularity = (post: Post) =>
  likesOfPost(post) + 3 * commentsOn("Dynamic", post.id).length;

/** A comment that many like stands under the post in lists. */
function featuredComment({ id }: Post, reader: Member | undefined) {
  // `toSorted` leaves the thread's order alone, and among equals the newer comment wins because
  // sorting is stable. An empty thread has no `best` and gives null.
  const [best] = commentsOn("Dynamic", id).toSorted((one, other) => likesOf(other) - likesOf(one));
  return best && likesOf(best) >= 8 ? shownComment(best, reader) : null;
}

/** 0 video, 1 pictures, 2 nothing to look at. */
function kindOf({ mediaList }: Post) {
  // Checked first, so a post with both a video and pictures counts as video.
  if (mediaList.some(({ materialType }) => materialType === 0)) return 0;
  return mediaList.some(({ materialType }) => materialType === 1) ? 1 : 2;
}

function defaultCover({ mediaList }: Post): string {
  // Text entries have no picture to show and are passed over.
  const first = mediaList.find(({ materialType }) => materialType !== 2);
  if (!first) return "";
  // Appended to a video's address, this asks for a still image from its start, since a video can't
  // serve as a cover.
  const still = "?x-oss-process=video/snapshot,t_0,f_jpg,w_800,m_fast";
  return first.materialUrl + (first.materialType === 0 ? still : "");
}

/**
 * `isDefaultImagePath` tells the app that the cover was derived from the media. `replyCount`
 * leaves out replies to comments.
 */
export function shownPost(post: Post, reader: Member | undefined): Dynamic {
  const { id, title, content, cover, editType, publicStatus, isEssence } = post;
  const author = personOf(post.authorId);
  return {
    id,
    name: title || null,
    ownerId: author.userObjectId,
    ownerName: author.userObjectNickName,
    ownerImagePath: author.userObjectImagePath,
    ownerUserType: author.userObjectType,
    userIdentity: badgeOf(post.authorId),
    title,
    content,
    imagePath: cover || defaultCover(post),
    isDefaultImagePath: !cover,
    shareImagePath: "",
    editType,
    materialType: kindOf(post),
    mediaList: post.mediaList.map((medium, showOrder) => ({
      id: `${id}-${showOrder}`,
      showOrder,
      ...medium,
    })),
    publicStatus,
    isEssence,
    createTime: timeText(post.at),
    browseCount: post.reads,
    likeCount: likesOfPost(post),
    favour: likesOfPost(post),
    isFavour: isLikedBy(reader, "Dynamic", id),
    replyCount: commentsOn("Dynamic", id).length,
    isShowDeleteBtn: isPersonOf(reader, post.authorId),
    highReply: featuredComment(post, reader),
    rewardMoneyLogList: post.rewards,
  };
}
