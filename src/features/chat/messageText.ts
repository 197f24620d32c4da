import { htmlToText } from "@/features/chat/htmlToText";
import type { ChatItem } from "@/types/chat";

/** What a text message says, as it was typed: with emoji as codes. */
export const messageText = ({ title, msg }: Pick<ChatItem, "title" | "msg">): string =>
  title || htmlToText(msg);

/** What is copied, and written anew after a withdrawal: of a link its address. */
export const copiedText = (item: Pick<ChatItem, "type" | "title" | "msg">): string =>
  item.type === "href" ? item.msg : messageText(item);
