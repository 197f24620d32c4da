import { shallowRef } from "vue";
import { $baseUrl, $http, answered, messageOf, serverTime } from "@/api";
import { $utils } from "@/common/ults";
import type { Press } from "@/components/press-menu/longPress";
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
  const press = shallowRef<Press | null>(null);
  const entries = shallowRef<MenuEntry[]>([]);
  const pressed = shallowRef<ShownMessage>();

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
    press,
    entries,
    pressed,
    /** At the top edge of the message's row, beside the finger. */
    open(item: ShownMessage, { left, element }: Press) {
      entries.value = menuFor(item, serverTime());
      if (entries.value.length === 0) return;
      pressed.value = item;
      const row = element.closest(".chat-item") ?? element;
      press.value = { left, element, top: row.getBoundingClientRect().top };
      phone.vibrate("short");
    },
    choose(name: string) {
      const entry = entries.value.find((one) => one.name === name);
      if (entry && pressed.value) void actions[entry.action](pressed.value);
    },
  };
}
