import { $baseUrl, $http, type ApiResponse } from "@/api";
import type { ChatLogPage, ChatLogQuery } from "@/types/chat";

/** A page of a conversation's messages. */
export async function askLog(query: ChatLogQuery): Promise<ApiResponse<ChatLogPage>> {
  const reply = await $http($baseUrl.selectChatLogMsg, query);
  if (reply.code !== 200) return reply;
  const { list, hasNextPage } = reply.data ?? {};
  return { ...reply, data: { list: list ?? [], hasNextPage: hasNextPage === true } };
}
