import { timeBetween } from "@/api/serverClock";
import { htmlToText } from "@/features/chat/htmlToText";
import type { ChatItem, UnsentMessage } from "@/types/chat";

/** The phone's clock can differ from the server's. */
const CLOCK_MINUTES = 2;

function isSame(item: UnsentMessage, record: ChatItem): boolean {
  if (!record.isOneself || record.type !== item.type) return false;
  if (item.otherIds?.includes(record.id)) return false;
  if (item.type !== "text") return record.msg === item.upload?.fileUrl;
  return htmlToText(record.msg) === htmlToText(item.msg);
}

/** What came after the message was written, as far as the log shows it. */
function since(item: UnsentMessage, log: ChatItem[]): ChatItem[] {
  const place = log.findIndex(({ id }) => id === item.afterId);
  if (place >= 0) return log.slice(place + 1);
  return log.filter(
    ({ createTime }) => timeBetween(createTime, item.createTime, "minute") <= CLOCK_MINUTES,
  );
}

/**
 * A send without an answer may have arrived all the same. Finds the server's records of such
 * messages, by their marks; each record stands for one message.
 */
export function findArrived(unsent: UnsentMessage[], log: ChatItem[]): Map<string, ChatItem> {
  const taken = new Set<ChatItem>();
  const arrived = new Map<string, ChatItem>();
  for (const item of unsent) {
    const record = since(item, log).find((own) => !taken.has(own) && isSame(item, own));
    if (!record) continue;
    taken.add(record);
    arrived.set(item.chatItemMark, record);
  }
  return arrived;
}
