import { watch } from "vue";
import { $baseUrl, $http } from "@/api";
import { untilAnswered } from "@/common/loads";
import { noticeChat } from "@/features/chat/noticeChat";
import { isOnTop, onHide, onShow, usePage } from "@/platform/pages";
import { useChatStore } from "@/store";
import type { ChatItem } from "@/types/chat";
import type { ChatLog } from "./useChatLog";

/** Takes what the sockets bring for the conversation, and reports what the user has seen. */
export function useIncoming(
  log: ChatLog,
  { arrived, withdrawn }: Record<"arrived" | "withdrawn", (item: ChatItem) => void>,
) {
  const chat = useChatStore();
  let isShown = isOnTop(usePage());
  onShow(() => (isShown = true));
  onHide(() => (isShown = false));

  /** Most messages name their conversation; one that names none is for all. */
  const isMeant = (id?: string | null) => !id || id === log.chatTableId.value;

  /** A hidden room reports when it shows. */
  const reportRead = untilAnswered(() => {
    const chatTableId = log.chatTableId.value;
    if (!isShown || !chatTableId) return;
    void $http($baseUrl.updateHasRead, { chatTableId, source: 1 }).catch(() => {});
  });

  watch(
    () => chat.chatMsg,
    (item) => {
      if (!item || !isMeant(item.chatTableId)) return;
      if (item.isWithdrawMsg) {
        log.conversation.remove(item.id);
        withdrawn(item);
        return;
      }
      if (log.conversation.append(item)) arrived(item);
      reportRead();
    },
    { flush: "sync" },
  );
  watch(
    () => chat.commonMsg,
    (notice) => {
      if (notice?.typeEnglish !== "chatLogRead") return;
      if (isMeant(noticeChat(notice))) log.conversation.markRead();
    },
    { flush: "sync" },
  );
  return { reportRead };
}
