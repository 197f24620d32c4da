import { $baseUrl, $http } from "@/api";
import { isSince } from "@/api/serverClock";
import { sendOnce } from "@/common/sendOnce";
import { useUserStore } from "@/store";
import type { NewComment, NewReply } from "@/types/reply";

const isReply = (comment: NewComment | NewReply): comment is NewReply => "toReplyId" in comment;

/** Stores a comment, or an answer to one, and gives its id. */
export const postComment = sendOnce<"comment", string>({
  name: "comment",
  send: (comment) =>
    isReply(comment)
      ? $http($baseUrl.replyOneComment, comment)
      : $http($baseUrl.addOneCommentReply, comment),
  async find(comment, since) {
    const page = { pageIndex: 1, pageSize: 50 };
    const { objectId = "", objectType = "" } = comment;
    const reply = await (isReply(comment)
      ? $http($baseUrl.getSecondComment, { stairReplyId: comment.stairReplyId, ...page })
      : $http($baseUrl.findAllOne, { objectId, objectType, type: 0, ...page }));
    if (reply.code !== 200) return reply;
    const myId = useUserStore().userInfo?.id;
    const arrived = reply.data?.list?.find(
      ({ userObjectId, content, createTime }) =>
        userObjectId === myId && content === comment.content && isSince(createTime, since),
    );
    return { ...reply, data: arrived?.id };
  },
});
