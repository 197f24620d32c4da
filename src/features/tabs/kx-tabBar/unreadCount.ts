import type { ChatItem } from "@/types/chat";

/** The count after a chat message has arrived. Below 0 stands for nothing unread. */
export function countMessage(unread: number, { isWithdrawMsg }: Pick<ChatItem, "isWithdrawMsg">) {
  const known = Math.max(unread, 0);
  return isWithdrawMsg ? Math.max(known - 1, 0) : known + 1;
}

/** Empty when nothing is unread. */
export const badgeText = (unread: number): string =>
  unread > 0 ? String(Math.min(unread, 99)) : "";
