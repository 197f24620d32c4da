import { ref, shallowRef, watch } from "vue";
import { answered, messageOf } from "@/api";
import { untilAnswered } from "@/common/loads";
import { $utils } from "@/common/ults";
import { askLog } from "@/features/chat/askLog";
import { Conversation } from "@/features/chat/conversation";
import { useChatStore } from "@/store";
import type { ChatItem, ChatLogQuery, ShownMessage } from "@/types/chat";
import { dropArrived, restoreUnsent } from "./sending/restore";

const PAGE_SIZE = 10;
const OLDER_SIZE = 20;

export type ChatLog = ReturnType<typeof useChatLog>;

/** The messages of the conversation on the page, as the server gives them. */
export function useChatLog() {
  const chat = useChatStore();
  const chatTableId = ref("");
  const rows = shallowRef<readonly ShownMessage[]>([]);
  const state = ref<"loading" | "failed" | "ready">("loading");
  const older = ref<"none" | "more" | "loading">("none");
  const firstUnreadId = ref("");
  let conversation = new Conversation();
  let newestRequest = 0;

  const ask = (query: Partial<ChatLogQuery>) =>
    answered(
      askLog({
        chatTableId: chatTableId.value,
        pageIndex: 1,
        pageSize: PAGE_SIZE,
        slide: 1,
        startTime: null,
        ...query,
      }),
    );

  /** A lost line shows in the list itself. */
  function tellRefusal(data: unknown) {
    if (data !== undefined) $utils.showToast(`获取聊天记录发生错误:${messageOf(data)}`);
  }

  /** Loads the newest page. What the conversation shows stays until that has come. */
  async function open(id: string, unread: number): Promise<boolean> {
    const request = ++newestRequest;
    if (older.value === "loading") older.value = "more";
    if (id !== chatTableId.value) {
      chatTableId.value = id;
      rows.value = [];
      older.value = "none";
      conversation = new Conversation((changed) => (rows.value = changed));
    }
    if (rows.value.length === 0) state.value = "loading";
    conversation.expectPage();
    const reply = await ask({ pageSize: Math.max(unread, PAGE_SIZE) });
    if (request !== newestRequest) return false;
    if (reply.code !== 200) {
      if (state.value !== "ready") state.value = "failed";
      tellRefusal(reply.data);
      return false;
    }
    const restored = await restoreUnsent(id, reply.data.list);
    if (request !== newestRequest) return false;
    conversation.begin(reply.data.list, restored);
    firstUnreadId.value = unread ? (conversation.fromEnd(unread)?.id ?? "") : "";
    older.value = reply.data.hasNextPage ? "more" : "none";
    state.value = "ready";
    return true;
  }

  async function loadOlder() {
    if (older.value !== "more") return;
    const request = newestRequest;
    older.value = "loading";
    const reply = await ask({ chatLogId: conversation.oldestId, pageSize: OLDER_SIZE });
    if (request !== newestRequest) return;
    const isLast = reply.code === 200 && !reply.data.hasNextPage;
    older.value = isLast ? "none" : "more";
    if (reply.code === 200) conversation.addOlder(reply.data.list);
    else tellRefusal(reply.data);
  }

  /**
   * Makes good what a broken line has swallowed: withdrawals, read marks and new messages. Gives
   * those of the other side, or nothing where the conversation has to begin anew.
   */
  async function catchUp(unread: number): Promise<ChatItem[] | undefined> {
    if (state.value !== "ready") return undefined;
    const request = newestRequest;
    const reply = await ask({ pageSize: unread + OLDER_SIZE });
    if (request !== newestRequest || reply.code !== 200) return [];
    const { list } = reply.data;
    const recent = conversation.renew(list);
    if (!recent) return undefined;
    dropArrived(chatTableId.value, list);
    return recent.filter((item) => conversation.append(item) && !item.isOneself);
  }

  const renewReadMarks = untilAnswered(async () => {
    const reply = await ask({});
    if (reply.code === 200) conversation.renew(reply.data.list);
  });

  watch(
    () => chat.replaceChatItemParams,
    (order) => {
      if (!order) return;
      const { chatItemMark, chatItem, isRemove } = order;
      if (conversation.replace(chatItemMark, isRemove ? undefined : chatItem)) renewReadMarks();
    },
    { flush: "sync" },
  );

  return {
    chatTableId,
    rows,
    state,
    older,
    firstUnreadId,
    open,
    loadOlder,
    catchUp,
    get conversation() {
      return conversation;
    },
  };
}
