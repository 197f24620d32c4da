/*
 * Pages through a conversation's log and records what happens to its messages: read, withdrawn,
 * deleted. A page is counted from an anchor and goes towards newer or older messages, but its list
 * stays oldest first. Withdrawing sets a flag and deleting notes an id, so neither removes an
 * entry or shifts the places that paging counts on.
 */
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { ChatItem, ChatLogQuery } from "@/types/chat";
import { on } from "../../api";
import { refuse } from "../../refusal";
import { findGroup, findMessage, type Group } from "./groups";
import { groupsOf } from "./seeds";

/** As the member sees them: what the other side has withdrawn is gone. */
const shown = (group: Group, items: ChatItem[]) =>
  items
    .filter(({ id }) => !group.deleted.has(id))
    .map((item) =>
      item.isWithdrawMsg && !item.isOneself ? { ...item, msg: "", title: "" } : item,
    );

/** The place that both directions count from. */
function anchorOf(groups: Group[], group: Group, { chatLogId, startTime }: ChatLogQuery): number {
  const newest = group.log.length - 1;
  if (chatLogId) {
    const found = findMessage(groups, chatLogId);
    // A place is an index into one log, so a message of another conversation can't serve as anchor
    // here.
    if (found.group !== group) throw refuse("消息不存在");
    return found.place;
  }
  if (!startTime) return newest;
  // Times are compared as strings, which works because `createTime` is fixed-width from year down
  // to second; `startTime` needs the same form. A start later than the whole log falls back to the
  // newest message.
  const place = group.log.findIndex(({ createTime }) => createTime >= startTime);
  return place < 0 ? newest : place;
}

const MINUTES_TO_WITHDRAW = 3;

export const handlers = [
  on($baseUrl.selectChatLogMsg).forMember(({ member, data }) => {
    const groups = groupsOf(member);
    const group = findGroup(groups, data.chatTableId);
    const anchor = anchorOf(groups, group, data);
    const size = Math.min(Math.max(1, data.pageSize), 500);
    const skipped = size * (Math.max(1, data.pageIndex) - 1);
    if (data.slide === 2) {
      const start = anchor + skipped;
      const page = group.log.slice(Math.max(0, start), start + size);
      return { list: shown(group, page), hasNextPage: start + size < group.log.length };
    }
    // For 50 messages, the newest as anchor and size 20, the pages are 30 to 49, 10 to 29 and 0 to
    // 9; `end` is 50, 30 and 10, so the third has no next. Deleted messages are dropped after the
    // cut, so a page may hold fewer than `size`.
    const end = Math.max(0, anchor + 1 - skipped);
    const page = group.log.slice(Math.max(0, end - size), end);
    return { list: shown(group, page), hasNextPage: end > size };
  }),

  on($baseUrl.updateHasRead).forMember(({ member, data }) => {
    findGroup(groupsOf(member), data.chatTableId).unread = 0;
  }),

  on($baseUrl.withdrawMsg).forMember(({ member, data }) => {
    const { item } = findMessage(groupsOf(member), data.chatLogId);
    if (!item.isOneself) throw refuse("只能撤回自己的消息");
    // `diff` drops the fraction: after 2 minutes 59 seconds it gives 2 and the message can still
    // go, after 3 full minutes it can't.
    if (dayjs().diff(item.createTime, "minute") >= MINUTES_TO_WITHDRAW) {
      throw refuse("消息发出太久，不能撤回了");
    }
    item.isWithdrawMsg = true;
  }),

  on($baseUrl.delMsg).forMember(({ member, data }) => {
    const { group, item } = findMessage(groupsOf(member), data.chatLogId);
    group.deleted.add(item.id);
  }),
];
