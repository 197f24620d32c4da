import { reactive } from "vue";
import { $baseUrl, $http, answered, messageOf } from "@/api";
import { $utils } from "@/common/ults";
import { copiedText } from "@/features/chat/messageText";
import { showModal } from "@/platform/overlays";
import { phone, useClosing } from "@/platform/phone";
import type { ShownMessage } from "@/types/chat";
import { menuFor, type MenuAction, type MenuEntry } from "./menuEntries";
import { unsentMessages } from "./sending/unsent";
import type { ChatLog } from "./useChatLog";

/** How long a withdrawn text can be written anew. */
const RE_EDIT_MS = 120_000;

interface Others {
  quote(item: ShownMessage): void;
  resend(item: ShownMessage): void;
}

/** The menu that a long press opens, and what its entries do. */
export function useMessageMenu(log: ChatLog, { quote, resend }: Others) {
  const untilClosed = useClosing();
  const menu = reactive({
    show: false,
    entries: [] as MenuEntry[],
    isOneself: false,
    top: 0,
    left: 0,
  });
  let pressed: ShownMessage | undefined;

  async function withdraw({ id, type }: ShownMessage) {
    const body = { chatLogId: id, source: "DUVIZE" } as const;
    const reply = await answered($http($baseUrl.withdrawMsg, body));
    if (reply.code !== 200) return $utils.showToast(messageOf(reply.data));
    const isShowReEdit = type === "text" || type === "href";
    log.conversation.change(id, { isWithdrawMsg: true, isShowReEdit });
    if (!isShowReEdit) return;
    const { conversation } = log;
    const timer = setTimeout(() => conversation.change(id, { isShowReEdit: false }), RE_EDIT_MS);
    untilClosed(() => clearTimeout(timer));
  }

  async function remove({ id, chatItemMark, loadStatus }: ShownMessage) {
    if (!(await showModal({ title: "提示", content: "确认删除？" }))) return;
    if (loadStatus === "fail" && chatItemMark) {
      unsentMessages.drop(chatItemMark);
      log.conversation.replace(chatItemMark);
      return;
    }
    const body = { chatLogId: id, source: "DUVIZE" } as const;
    const reply = await answered($http($baseUrl.delMsg, body, true));
    if (reply.code === 200) log.conversation.remove(id);
    else $utils.showToast(messageOf(reply.data));
  }

  const copy = (item: ShownMessage) =>
    phone.copyText(copiedText(item)).then(
      () => $utils.showToast("已复制"),
      () => {},
    );
  const actions: Record<MenuAction, (item: ShownMessage) => unknown> = {
    copy,
    withdraw,
    quote,
    resend,
    remove,
  };

  return {
    menu,
    /** Opens beside the finger, at the top edge of the message. */
    open(item: ShownMessage, place: { top: number; left: number }) {
      const entries = item.isWithdrawMsg ? [] : menuFor(item);
      if (entries.length === 0) return;
      pressed = item;
      Object.assign(menu, { show: true, entries, isOneself: item.isOneself, ...place });
      phone.vibrate("short");
    },
    act(action: MenuAction) {
      if (pressed) void actions[action](pressed);
    },
  };
}
