/*
 * Reads and extends the comment threads of objects, which are named by a type and an id. A thread
 * is one flat list: a top-level comment has no `under`, while a reply names its top-level comment
 * there and the comment it responds to in `answers`, so replies nest one level deep. Both handlers
 * that write end in `add`, which checks the content and the access before it touches the thread.
 */
import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../../api";
import { pageOf } from "../../lists";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import {
  type Comment,
  commentsOn,
  findComment,
  repliesTo,
  shownComment,
  shownWithReplies,
  threadOf,
} from "./comments";
import { findPost } from "./posts";

/** A private post hides its comments too. */
function checkAccess(reader: Member | undefined, objectType: string, objectId: string) {
  // The post found is not used; what stops a reader is `findPost` throwing. Other types have no
  // such check.
  if (objectType === "Dynamic") findPost(objectId, reader);
}

function readable(reader: Member | undefined, id: string): Comment {
  // The object is taken from the comment itself, so the request needs no more than the comment's
  // id.
  const comment = findComment(id);
  checkAccess(reader, comment.objectType, comment.objectId);
  return comment;
}

function add(member: Member, { content }: { content?: string }, place: Partial<Comment>): string {
  const { objectType, objectId, under, answers } = place;
  if (!objectType || !objectId) throw refuse("评论的内容不存在");
  // Tags other than images and non-breaking spaces are stripped for this test alone. An empty
  // paragraph is refused, while a picture without a word counts as content.
  if (!content?.replace(/<(?!img)[^>]*>|&nbsp;/g, "").trim()) throw refuse("评论内容不能为空");
  checkAccess(member, objectType, objectId);
  const id = randomUUID();
  // Put in front because threads are kept newest first.
  threadOf(objectType, objectId).unshift({
    id,
    objectType,
    objectId,
    authorId: member.id,
    content,
    at: dayjs(),
    likes: 0,
    under,
    answers,
  });
  return id;
}

const hasMedia = ({ rating }: Comment) => Boolean(rating?.mediaList?.length);
const isOfText = (comment: Comment) => !hasMedia(comment);
const kinds: Record<string, (comment: Comment) => boolean> = { 1: hasMedia, 2: isOfText };

/** What buyers say of a product, which the app reads by kinds and with their counts. */
function ratings(
  objectType: string,
  objectId: string,
  { type = "0", pageIndex = "", pageSize = "" },
) {
  // The counts come from the whole list, not the filtered one, so they stay the same whichever
  // kind is being read. A type other than "1" or "2" filters nothing.
  const all = commentsOn(objectType, objectId);
  const page = pageOf(all.filter(kinds[type] ?? (() => true)), pageIndex, pageSize);
  return {
    page: { ...page, list: page.list.map((comment) => shownComment(comment, undefined)) },
    count: { mediaCount: all.filter(hasMedia).length, textCount: all.filter(isOfText).length },
  };
}

export const handlers = [
  on($baseUrl.findAllOne).forAnyone(({ member, data }) => {
    checkAccess(member, data.objectType, data.objectId);
    const page = pageOf(commentsOn(data.objectType, data.objectId), data.pageIndex, data.pageSize);
    const list = page.list.map((comment) => shownWithReplies(comment, member));
    const isProduct = data.objectType === "Service" || data.objectType === "Goods";
    // Spreading `false` adds nothing, so just the two product types carry `page` and `count` next
    // to the ordinary list.
    return { ...page, list, ...(isProduct && ratings(data.objectType, data.objectId, data)) };
  }),

  on($baseUrl.findAllTwo).forAnyone(({ member, data }) => {
    const replies = repliesTo(readable(member, data.stairReplyId));
    const page = pageOf(replies, data.pageIndex, data.pageSize);
    return { ...page, list: page.list.map((reply) => shownComment(reply, member)) };
  }),

  on($baseUrl.getReplyDetail).forAnyone(({ member, data }) =>
    shownComment(readable(member, data.replyId), member),
  ),

  on($baseUrl.addOneCommentReply).forMember(({ member, data }) => add(member, data, data)),

  on($baseUrl.replyOneComment).forMember(({ member, data }) => {
    const under = findComment(data.stairReplyId);
    const answers = findComment(data.toReplyId);
    // If B replies to A, a reply to B names A as `under` and B as `answers`. Refused are a thread
    // start that is itself a reply, an answered comment from another thread, and a different
    // object. Comments are compared by identity, so `findComment` has to return the stored
    // objects, not copies.
    const isOfThread = answers === under || answers.under === under;
    if (under.under || !isOfThread || under.objectId !== data.objectId) {
      throw refuse("要回复的评论不存在");
    }
    // Type and id come from the thread, so a reply can't end up on another object than its
    // top-level comment.
    const { objectType, objectId } = under;
    return add(member, data, { objectType, objectId, under, answers });
  }),
];
