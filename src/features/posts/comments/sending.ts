import { serverTime, type ApiResponse } from "@/api";
import { appEvents } from "@/common/appEvents";
import { emojiToHtml } from "@/common/emoji";
import { escapeHtml } from "@/common/escapeHtml";
import { $utils } from "@/common/ults";
import { useUserStore } from "@/store";
import type { Reply } from "@/types/reply";
import type { UserObject } from "@/types/userObject";
import { postComment } from "./postComment";

/** What is commented on. */
export type Thread = Pick<Reply, "objectId" | "objectType">;

/** Where an answer goes: to a comment, or to a reply under it. */
export interface ReplyTarget {
  comment: Reply;
  reply?: Reply;
}

export const isOfVideo = ({ objectType }: Thread) => objectType === "Media";

const authorOf = (reply: Reply): UserObject => ({
  userObjectId: reply.userObjectId,
  userObjectNickName: reply.userObjectNickName,
  userObjectImagePath: reply.userObjectImagePath,
  userObjectType: reply.userObjectType,
});

interface Answer {
  thread: Thread;
  /** As typed. */
  text: string;
  /** Without one, it is a comment on the thing itself. */
  target?: ReplyTarget;
}

/** Sends a comment or an answer, and shows it on every page that has the thread. */
export async function sendComment(answer: Answer): Promise<ApiResponse<string>> {
  const { thread, text, target } = answer;
  const content = isOfVideo(thread) ? emojiToHtml(text) : escapeHtml(text);
  const reply = await request(answer, content);
  if (reply.code !== 200) return reply;

  const comment = localCopy(answer, {
    id: String(reply.data), // a bare id may come as a number
    content,
    createTime: serverTime(),
  });
  appEvents.emit("communityChanged", { kind: "comment", comment });
  if (thread.objectType === "Dynamic") {
    const addressee = target && authorOf(target.reply ?? target.comment);
    void $utils.addSnsRemind(thread.objectId, ["TO_VIEW_REPLY"], null, addressee ?? null);
  }
  return reply;
}

function request({ thread, text, target }: Answer, content: string) {
  const { objectId, objectType } = thread;
  const hasEmoji = isOfVideo(thread);
  if (!target) {
    const rest = hasEmoji ? { TranslateContent: text } : { mediaList: [], objectName: "" };
    return postComment({ content, objectId, objectType, ...rest });
  }
  const answered = target.reply ?? target.comment;
  return postComment({
    content,
    objectId,
    objectType,
    stairReplyId: target.comment.id,
    toReplyId: answered.id,
    toUserObjectId: answered.userObjectId,
    toUserObjectNickName: answered.userObjectNickName,
    toUserObjectImagePath: answered.userObjectImagePath,
    ...(hasEmoji && { translateContent: text, objectName: "", toUserType: 0 as const }),
  });
}

/** What the lists show of it until they are loaded again. */
function localCopy(
  { thread, target }: Answer,
  sent: Pick<Reply, "id" | "content" | "createTime">,
): Reply {
  const me = useUserStore().userInfo;
  const addressee = target && (target.reply ?? target.comment);
  return {
    ...sent,
    objectId: thread.objectId,
    objectType: thread.objectType,
    likeCount: 0,
    isUserLike: false,
    userType: 0,
    userObjectId: me?.id ?? "",
    userObjectNickName: me?.nickName ?? "",
    userObjectImagePath: me?.imagePath ?? "",
    userObjectType: "User",
    ...(addressee
      ? {
          stairReplyId: target.comment.id,
          isReplyChild: target.reply !== undefined,
          toUserObjectId: addressee.userObjectId,
          toUserObjectNickName: addressee.userObjectNickName,
          toUserObjectImagePath: addressee.userObjectImagePath,
          toUserObjectType: addressee.userObjectType,
        }
      : { children: [], childrenTotalNum: 0 }),
  };
}
