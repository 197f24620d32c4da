import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import { emojiWriter } from "@/common/emojiTable";
import type { ChatItem, ReplyChatLog } from "@/types/chat";
import { refuse } from "../../refusal";
import { dietitianOf } from "../dietitians";
import { dietitian, homeInstId, type Member } from "../members";

/** One conversation of a member with the dietitian's side. */
export interface Group {
  readonly id: string;
  readonly member: Member;
  readonly name: string;
  /** Of a club; others show their dietitian. */
  readonly ownPicture?: string;
  /** Of the dietitian. */
  status: string;
  /** Messages at the end of the log that the member hasn't seen. */
  unread: number;
  /** Oldest first. */
  readonly log: ChatItem[];
  /** Ids of the messages that the member has deleted for herself. */
  readonly deleted: Set<string>;
}

/** Of the main one; whoever has none yet gets it with the first message. */
export const chatIdOf = ({ id, instId }: Member) =>
  instId === homeInstId ? `chat-${id}` : `chat-${id}-inst${instId}`;

export const openGroup = (member: Member, place: number, name: string): Group => ({
  id: place ? `${chatIdOf(member)}-${place}` : chatIdOf(member),
  member,
  name,
  ownPicture: place ? `/up/duvize/Image/group-${place}.png` : undefined,
  status: "在线",
  unread: 0,
  log: [],
  deleted: new Set(),
});

/** Who writes to the member. */
export const coachOf = ({ member }: Group) => dietitianOf(member) ?? dietitian;

export const pictureOf = (group: Group) => group.ownPicture ?? coachOf(group).imagePath;

/** What a message says, without who says it where and when. */
export type Content = Pick<ChatItem, "type" | "msg"> & Partial<ChatItem>;

const toHtml = emojiWriter("/pc/img/wx/");

export const text = (typed: string): Content => ({
  type: "text",
  msg: toHtml(typed),
  title: typed,
});

export function add(
  group: Group,
  content: Content,
  { isOneself, at = dayjs() }: { isOneself: boolean; at?: Dayjs },
): ChatItem {
  const sender = isOneself ? group.member : { ...coachOf(group), nickName: coachOf(group).name };
  const createTime = at.format("YYYY-MM-DD HH:mm:ss");
  const item: ChatItem = {
    id: randomUUID(),
    isOneself,
    objectName: sender.nickName,
    objectImagePath: sender.imagePath,
    chatTableId: group.id,
    createTime,
    sendMsgTime: createTime.slice(5, 16),
    isOppositeRead: !isOneself,
    isWithdrawMsg: false,
    replyChatLog: null,
    ...content,
  };
  group.log.push(item);
  return item;
}

export const quote = (item: ChatItem): ReplyChatLog => ({
  type: item.type,
  objectName: item.objectName,
  msg: item.msg,
  title: item.title,
  coverImage: item.coverImage,
  playBackTime: item.playBackTime,
  latitude: item.latitude,
  longitude: item.longitude,
});

export const findGroup = (groups: Group[], id: string): Group => {
  const group = groups.find((own) => own.id === String(id));
  if (!group) throw refuse("聊天不存在");
  return group;
};

/** A message of the member's own conversations, and its place there. */
export function findMessage(groups: Group[], id: string) {
  for (const group of groups) {
    const place = group.log.findLastIndex((item) => item.id === String(id));
    const item = group.log[place];
    if (item) return { group, item, place };
  }
  throw refuse("消息不存在");
}

const labels: Record<string, string> = {
  image: "[图片]",
  video: "[视频]",
  voice: "[语音]",
  file: "[文件]",
  href: "[链接]",
  appCard: "[卡片]",
  location: "[位置]",
  weight: "[体重]",
};

/** How a message reads in a line of the list of conversations. */
export function summary({ type, title = "", isWithdrawMsg }: ChatItem): string {
  if (isWithdrawMsg) return "撤回了一条信息";
  return type === "text" ? title : (labels[type] ?? "");
}
