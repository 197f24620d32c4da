/*
 * Takes a text or file from the member into one of her conversations. The group is looked up among
 * her own, so an unknown id is refused. Both ways of sending build the content first and end in
 * `send`, so a bad type, address or quote is refused before anything is stored. `send` then
 * appends the message and passes it to `hear`.
 */
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { ChatFile, ChatItem } from "@/types/chat";
import { on } from "../../api";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { hear } from "./dietitian";
import { add, type Content, findGroup, findMessage, type Group, quote, text } from "./groups";
import { groupsOf } from "./seeds";

function send(group: Group, content: Content): ChatItem {
  if (group.member.vipType === 3) throw refuse("服务已暂停，恢复服务后营养教练才能收到你的消息");
  // Has to be read before `add`, which would make the new message the last one.
  const last = group.log.at(-1);
  const item = add(group, content, { isOneself: true });
  hear(group, item);
  // Whole minutes count: 4 minutes 59 seconds after the previous message the time is left blank,
  // after 5 minutes it is shown. Only the returned copy is blanked; the log keeps the time.
  const isSoon = dayjs(item.createTime).diff(last?.createTime, "minute") < 5;
  return last && isSoon ? { ...item, sendMsgTime: "" } : item;
}

/**
 * Quoting a withdrawn message gives null, so the new message still goes out, just without the
 * quote.
 */
function quoted(member: Member, id: string | null | undefined) {
  if (!id) return null;
  const { item } = findMessage(groupsOf(member), id);
  return item.isWithdrawMsg ? null : quote(item);
}

const types = { 1: "image", 2: "video", 3: "voice", 4: "file" } as const;

/** A file of the chat's own folders: an address from elsewhere would load on the dietitian's phone. */
function uploaded(address: string): string {
  // A full URL is cut down to its path, so host and query don't reach the log.
  // `/uploads/chat/file/a1.pdf` passes; a further folder or a second dot in the name is refused.
  const path = URL.canParse(address) ? new URL(address).pathname : address;
  if (!/^\/uploads\/chat\/(file|voice)\/[\w-]+\.\w+$/.test(path)) throw refuse("文件不存在");
  return path;
}

const contentOf = (file: ChatFile): Content => ({
  type: types[file.type],
  msg: uploaded(file.fileUrl),
  title: file.type === 4 ? file.originalFilename : "",
  fileSize: file.fileSize,
  playBackTime: file.playBackTime,
});

export const handlers = [
  on($baseUrl.sendMsgText).forMember(({ member, data }) => {
    const group = findGroup(groupsOf(member), data.chatTableId);
    if (typeof data.msg !== "string" || !data.msg) throw refuse("消息不能为空");
    const replyChatLog = quoted(member, data.replyChatLogId);
    return send(group, { ...text(data.msg), replyChatLog });
  }),

  on($baseUrl.sendMsgFile).forMember(({ member, data }) => {
    if (!(data.type in types)) throw refuse("不支持的消息类型");
    return send(findGroup(groupsOf(member), data.chatTableId), contentOf(data));
  }),

  on($baseUrl.changeChatInputStatus).forMember(({ member, data }) => {
    // The lookup is there for its refusal of an unknown conversation; the status itself isn't
    // kept.
    findGroup(groupsOf(member), data.chatTableId);
  }),
];
