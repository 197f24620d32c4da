/*
 * Comments and replies live together in one flat list for each pair of object type and id, and a
 * reply is tied to its comment by an object reference in `under`. `threadOf` fills a list from the
 * seeds on first use, and the lookups by thing build on it, whereas `findComment` searches just
 * the lists filled so far. Likes given here are stored apart under "Reply" and the comment's id,
 * and are added to the comment's own number whenever it is shown.
 */
import type { Dayjs } from "dayjs";
import type { Reply, StudentReview } from "@/types/reply";
import { timeText } from "../../history";
import { shared } from "../../records";
import { refuse } from "../../refusal";
import { forgetLikes, isLikedBy, likeCount } from "../likes";
import type { Member } from "../members";
import { seedComments } from "./commentSeeds";
import { personOf } from "./people";

export interface Comment {
  readonly id: string;
  readonly objectType: string;
  readonly objectId: string;
  readonly authorId: string;
  /** HTML, as the app sent it. */
  readonly content: string;
  readonly at: Dayjs;
  /** Likes of people whom nobody knows here. */
  readonly likes: number;
  /** What a buyer or a student has given with it. */
  readonly rating?: Pick<
    StudentReview,
    "score" | "mediaList" | "originalWeight" | "targetWeight" | "totalDiffWeight"
  >;
  /** The comment under which it stands. */
  readonly under?: Comment;
  /** What it answers there. */
  readonly answers?: Comment;
}

/** All comments and replies of a thing, the newest first. */
const threads = shared(() => new Map<string, Comment[]>());

/**
 * Returns the stored array itself, so adding to it changes the thread. An emptied thread stays
 * empty, as `??` replaces a missing list but not an empty one.
 */
export function threadOf(objectType: string, objectId: string): Comment[] {
  const key = `${objectType} ${objectId}`;
  const thread = threads().get(key) ?? seedComments(objectType, objectId);
  threads().set(key, thread);
  return thread;
}

export const commentsOn = (objectType: string, objectId: string) =>
  threadOf(objectType, objectId).filter(({ under }) => !under);

/**
 * Replies are matched by identity, not by id: a copy of a comment would seem to have none.
 */
export const repliesTo = (comment: Comment) =>
  threadOf(comment.objectType, comment.objectId).filter(({ under }) => under === comment);

export function findComment(id: string): Comment {
  for (const thread of threads().values()) {
    const found = thread.find((comment) => comment.id === id);
    if (found) return found;
  }
  throw refuse("评论不存在或已删除");
}

export function removeThread(objectType: string, objectId: string) {
  // The ids come from the list, so the likes must go before the list is emptied.
  for (const { id } of threadOf(objectType, objectId)) forgetLikes("Reply", id);
  // The key stays with an empty list, for without it the next `threadOf` would bring the seeded
  // comments back.
  threads().set(`${objectType} ${objectId}`, []);
}

export const likesOf = ({ id, likes }: Comment) => likes + likeCount("Reply", id);

export function shownComment(comment: Comment, reader: Member | undefined): Reply {
  const { id, objectId, objectType, content, under, answers } = comment;
  const author = personOf(comment.authorId);
  // Undefined for a comment that answers nothing, and then the whole group of reply fields is left
  // out.
  const answered = answers && personOf(answers.authorId);
  return {
    id,
    objectId,
    objectType,
    content,
    createTime: timeText(comment.at),
    likeCount: likesOf(comment),
    isUserLike: isLikedBy(reader, "Reply", id),
    ...author,
    userType: author.userObjectType === "Dietitian" ? 2 : 0,
    ...comment.rating,
    ...(answered && {
      stairReplyId: under?.id,
      isReplyChild: answers !== under,
      toUserObjectId: answered.userObjectId,
      toUserObjectNickName: answered.userObjectNickName,
      toUserObjectImagePath: answered.userObjectImagePath,
      toUserObjectType: answered.userObjectType,
    }),
  };
}

/** With the newest of its replies. */
export function shownWithReplies(comment: Comment, reader: Member | undefined): Reply {
  // With five replies, `children` has the first two and `childrenTotalNum` is 5.
  const replies = repliesTo(comment);
  return {
    ...shownComment(comment, reader),
    children: replies.slice(0, 2).map((reply) => shownComment(reply, reader)),
    childrenTotalNum: replies.length,
  };
}
