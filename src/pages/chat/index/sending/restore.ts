import { phone } from "@/platform/phone";
import type { ChatItem, UnsentMessage } from "@/types/chat";
import { findArrived } from "./findArrived";
import { check, confirm, isOnItsWay } from "./send";
import { unsentMessages } from "./unsent";

const kinds: ChatItem["type"][] = ["text", "image", "voice", "video", "file"];

async function canBeSent({ type, msg, upload }: UnsentMessage): Promise<boolean> {
  if (type === "text" || upload) return true;
  return kinds.includes(type) && phone.files.exists(msg);
}

/** Lets go of the messages that had arrived after all, as the log shows. */
export function dropArrived(chatTableId: string, log: ChatItem[]) {
  const waiting = unsentMessages.of(chatTableId);
  const arrived = findArrived(waiting, log);
  for (const item of waiting) {
    const record = arrived.get(item.chatItemMark);
    if (record) void confirm(item, record);
  }
}

/** What waits on this phone to be sent to a conversation, whose newest messages are at hand. */
export async function restoreUnsent(
  chatTableId: string,
  log: ChatItem[],
): Promise<UnsentMessage[]> {
  dropArrived(chatTableId, log);
  const waiting = unsentMessages.of(chatTableId);
  const isKept = await Promise.all(waiting.map(canBeSent));
  waiting.forEach((item, place) => isKept[place] || unsentMessages.drop(item.chatItemMark));
  const restored = waiting.filter(({ chatItemMark }) => unsentMessages.get(chatItemMark));
  const isUnclear = ({ afterId, chatItemMark }: UnsentMessage) =>
    !isOnItsWay(chatItemMark) && !log.some(({ id }) => id === afterId);
  void check(restored.filter(isUnclear));
  return restored.map((item) => ({
    ...item,
    loadStatus: isOnItsWay(item.chatItemMark) ? "loading" : "fail",
  }));
}
