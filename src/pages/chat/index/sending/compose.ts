import { serverTime } from "@/api";
import { emojiToHtml } from "@/common/emoji";
import { useUserStore } from "@/store";
import type { ShownMessage, UnsentMessage } from "@/types/chat";

/** Where a message is written, and after what. */
export type Written = Pick<UnsentMessage, "chatTableId" | "afterId">;
type Content = Pick<ShownMessage, "type" | "msg"> & Partial<UnsentMessage>;

const random = () => `${Date.now()}-${Math.random().toString(36).slice(2)}`;

/** A message as it shows before the server has it. */
export function compose(content: Content, { chatTableId, afterId }: Written): UnsentMessage {
  const { userInfo } = useUserStore();
  const mark = random();
  return {
    id: mark,
    chatItemMark: mark,
    chatTableId,
    afterId,
    isOneself: true,
    objectName: userInfo?.nickName ?? "",
    objectImagePath: userInfo?.imagePath ?? "",
    createTime: serverTime(),
    sendMsgTime: "",
    isOppositeRead: false,
    isWithdrawMsg: false,
    replyChatLog: null,
    loadStatus: "loading",
    ...content,
  };
}

export const textContent = (typed: string): Content => ({
  type: "text",
  msg: emojiToHtml(typed),
  title: typed,
});
