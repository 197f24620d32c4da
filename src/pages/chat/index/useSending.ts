import { $utils } from "@/common/ults";
import { hideToast, showModal } from "@/platform/overlays";
import { isOnTop, usePage } from "@/platform/pages";
import type { ChatItem, ChatItemType, ShownMessage, UnsentMessage } from "@/types/chat";
import { compose, textContent } from "./sending/compose";
import { send } from "./sending/send";
import { unsentMessages } from "./sending/unsent";
import type { ChatLog } from "./useChatLog";

/** Sends what the user writes; it shows at once. */
export function useSending(log: ChatLog, written: () => void) {
  const page = usePage();

  async function deliver(item: UnsentMessage) {
    const refusal = await send(item);
    if (!refusal || !isOnTop(page)) return;
    hideToast(); // it says the same
    await showModal({ title: "提示", content: refusal, showCancel: false });
    $utils.pathRouter({ url: "/pages/example/index" });
  }

  function write(content: Parameters<typeof compose>[0]) {
    const item = compose(content, {
      chatTableId: log.chatTableId.value,
      afterId: log.conversation.newestId,
    });
    log.conversation.append(item);
    written();
    void deliver(item);
  }

  return {
    sendText(typed: string, quoted?: ChatItem) {
      write({ ...textContent(typed), replyChatLogId: quoted?.id });
      void $utils.checkWsConnectStatus().catch(() => {});
    },
    sendFile: (type: ChatItemType, msg: string, playBackTime?: number) =>
      write({ type, msg, playBackTime }),
    resend(item: ShownMessage) {
      const { chatItemMark = item.id } = item;
      const waiting = unsentMessages.get(chatItemMark) ?? { afterId: "" };
      void deliver({ ...waiting, ...item, chatItemMark });
    },
  };
}
