/*
 * Watches the chat store for notices, ends the sign-in on type 19, and posts a receipt for each
 * notice while the store's switch is on. getChatLogReceiveSwitch sets that switch from the
 * server's answer.
 */
import { watch } from "vue";
import { $baseUrl, $http, silent } from "@/api";
import { noticeChat } from "@/features/chat/noticeChat";
import { showModal } from "@/platform/overlays";
import { relaunch } from "@/platform/pages";
import { useChatStore, useUserStore } from "@/store";
import type { ChatLogReceipt, CommonMsg } from "@/types/commonMsg";

/** Answers to what the notice socket brings. */
export function followNotices() {
  const chat = useChatStore();
  // With a sync flush, two notices set in the same tick are both handled; a batched watcher would
  // see only the last.
  watch(
    () => chat.commonMsg,
    (notice) => {
      if (!notice) return;
      // The account was signed in on another phone.
      if (notice.type === 19) void endSignIn();
      // endSignIn has run up to its first await by now, so OUT_LOGIN comes before the receipt.
      void receiveChatLog(receiptOf(notice));
    },
    { flush: "sync" },
  );
}

async function endSignIn() {
  useUserStore().OUT_LOGIN();
  await showModal({
    title: "账号下线通知",
    content: "您的账号在其他地方登录，当前账号已被迫下线",
    showCancel: false,
  });
  relaunch("/pages/example/index");
}

const receiptOf = (notice: CommonMsg): ChatLogReceipt => ({
  chatLogId: null,
  chatTableId: noticeChat(notice),
  msg: notice.typeName,
  dataInJSON: JSON.stringify(notice),
  userId: notice.userId,
  userNickName: null,
});

async function receiveChatLog(receipt: ChatLogReceipt) {
  if (!useChatStore().chatLogReceiveSwitch) return;
  await $http(silent($baseUrl.messageInform_chatLogReceive_receive), receipt);
}

/** Asks the server whether it wants to hear of each notice that arrives. */
export async function getChatLogReceiveSwitch() {
  // Anything but a literal true, null included, turns receipts off.
  const reply = await $http(silent($baseUrl.messageInform_chatLogReceive_getSwitch));
  useChatStore().setChatLogReceiveSwitch(reply.data === true);
}
