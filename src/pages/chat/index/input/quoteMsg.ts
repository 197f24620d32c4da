import { messageText } from "@/features/chat/messageText";
import type { ChatItem } from "@/types/chat";

/** What a quoted message says, in one line. */
export function quoteMsg(item: ChatItem): string {
  const { type, title = "" } = item;
  switch (type) {
    case "text":
      return messageText(item);
    case "image":
      return "[图片]";
    case "video":
      return "[视频]";
    case "voice":
      return "[语音]";
    case "file":
      return `[文件]${title}`;
    case "href":
      return `[链接]${title}`;
    case "location":
      return "[位置]";
    default:
      return "";
  }
}
