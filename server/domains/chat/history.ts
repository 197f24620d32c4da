/*
 * Looks back into a conversation in two ways: a text search within one kind of message, and a page
 * of pictures and videos around a given one. Both go through the same filter, which leaves out
 * withdrawn messages and those the member has deleted. The log runs oldest first, so pages that
 * lead with the newest are reversed at the end.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { ChatItem, ChatMsgType } from "@/types/chat";
import { on } from "../../api";
import { pageOf } from "../../lists";
import { refuse } from "../../refusal";
import { findGroup, findMessage, type Group } from "./groups";
import { groupsOf } from "./seeds";

const searched: Record<ChatMsgType, ChatItem["type"][]> = {
  1: ["text"],
  2: ["image", "video"],
  3: ["file"],
  4: ["href"],
  5: ["appCard"],
};

const visible = ({ log, deleted }: Group) =>
  log.filter(({ id, isWithdrawMsg }) => !isWithdrawMsg && !deleted.has(id));

/** Stickers are no pictures to look at again. */
const isOf = (kind: ChatMsgType, { type, isEmoImage }: ChatItem) =>
  searched[kind].includes(type) && isEmoImage !== true;

export const handlers = [
  /** The newest first. */
  on($baseUrl.selectHistoryChatLogMsg).forMember(({ member, data }) => {
    const kind = Number(data.chatMsgType) as ChatMsgType;
    // A missing or non-numeric type becomes 0 or NaN, which is no key of the table, so it is
    // refused here before `searched[kind]` could fail.
    if (!(kind in searched)) throw refuse("不支持的消息类型");
    const found = visible(findGroup(groupsOf(member), data.chatTableId))
      .filter((item) => isOf(kind, item) && (item.title ?? "").includes(data.text ?? ""))
      .reverse();
    return pageOf(found, data.pageIndex, data.pageSize);
  }),

  on($baseUrl.chatSelectImageOrVideo).forMember(({ member, data }) => {
    const { group, item } = findMessage(groupsOf(member), data.chatLogId);
    // The requested message is let in whatever its type, even a sticker, so that `indexOf` can
    // find it. A place of -1 then means withdrawn or deleted.
    const media = visible(group).filter((other) => other === item || isOf(2, other));
    const place = media.indexOf(item);
    if (place < 0) throw refuse("消息已撤回或删除");
    const size = Number(data.pageSize);
    const isNewer = data.direction === "1";
    // The requested message belongs to the page in both directions. With 10 media, place 6 and
    // size 3, direction "1" gives places 6 to 8; any other gives 4 to 6, returned as 6, 5, 4.
    const start = isNewer ? place : Math.max(0, place + 1 - size);
    const end = isNewer ? place + size : place + 1;
    const page = media.slice(start, end);
    return {
      list: (isNewer ? page : page.reverse()).map(({ id, type, msg }) => ({
        chatLogId: id,
        type,
        imagePath: msg,
      })),
      hasPre: start > 0,
      hasNext: end < media.length,
    };
  }),
];
