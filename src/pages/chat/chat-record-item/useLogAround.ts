import { ref, shallowRef } from "vue";
import { answered } from "@/api";
import { askLog } from "@/features/chat/askLog";
import { Conversation } from "@/features/chat/conversation";
import type { ChatLogQuery, ShownMessage } from "@/types/chat";

type From = Pick<ChatLogQuery, "chatTableId" | "startTime" | "chatLogId">;

/** An older stretch of a conversation: what lies around a message or the begin of a day. */
export function useLogAround(from: From) {
  const rows = shallowRef<readonly ShownMessage[]>([]);
  const conversation = new Conversation((changed) => (rows.value = changed));
  const state = ref<"loading" | "failed" | "ready">("loading");
  const older = ref<"none" | "more" | "loading">("more");
  const newer = ref<"none" | "more" | "loading">("more");

  const ask = (slide: 1 | 2, anchor: Partial<ChatLogQuery>) =>
    answered(askLog({ ...from, pageIndex: 1, pageSize: 20, slide, ...anchor }));

  async function loadOlder() {
    if (older.value !== "more") return;
    older.value = "loading";
    const { oldestId } = conversation;
    const reply = await ask(1, oldestId ? { startTime: "", chatLogId: oldestId } : {});
    if (reply.code === 200) conversation.addOlder(reply.data.list);
    older.value = reply.code === 200 && !reply.data.hasNextPage ? "none" : "more";
  }

  async function loadNewer() {
    if (newer.value !== "more") return;
    newer.value = "loading";
    const { newestId } = conversation;
    const reply = await ask(2, newestId ? { startTime: "", chatLogId: newestId } : {});
    if (reply.code === 200) conversation.addNewer(reply.data.list);
    newer.value = reply.code === 200 && !reply.data.hasNextPage ? "none" : "more";
  }

  /** The first page of either side. */
  async function open() {
    state.value = "loading";
    await loadOlder();
    if (rows.value.length > 0 || older.value === "none") await loadNewer();
    state.value = rows.value.length > 0 || newer.value === "none" ? "ready" : "failed";
  }

  return { rows, state, older, newer, open, loadOlder, loadNewer };
}
