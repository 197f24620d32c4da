import { randomUUID } from "node:crypto";
import type { ChatItem } from "@/types/chat";
import type { CommonMsg } from "@/types/commonMsg";
import { later } from "../../later";
import { eachOf } from "../../records";
import { pushLinesTo, sessionsOf } from "../../sessions";
import type { Member } from "../members";
import { answerTo } from "./answers";
import { add, coachOf, type Content, type Group, openGroup, quote, summary, text } from "./groups";
import { kinds } from "./kinds";
import { groupsOf } from "./seeds";

type Notice = CommonMsg extends infer Any
  ? Any extends CommonMsg
    ? Pick<Any, "type" | "json">
    : never
  : never;

function notify(member: Member, typeName: string, typeEnglish: string, notice: Notice) {
  const message = { id: randomUUID(), typeName, typeEnglish, userId: member.id, ...notice };
  for (const session of sessionsOf(member)) session.notice.send(message as CommonMsg);
}

/** A message of the dietitian: over the chat socket, and as a push where the phone asked for it. */
export function say(group: Group, content: Content): ChatItem {
  const item = add(group, content, { isOneself: false });
  group.unread += 1;
  for (const session of sessionsOf(group.member)) {
    session.chat.send(item);
    if (!session.pushesChat) continue;
    pushLinesTo(session.clientId).send({
      payload: {
        title: coachOf(group).name,
        content: summary(item),
        url: `/pages/chat/index/index?chatTableId=${group.id}`,
        icon: coachOf(group).imagePath,
      },
    });
  }
  return item;
}

function withdraw(group: Group, item: ChatItem) {
  item.isWithdrawMsg = true;
  const newer = group.log.slice(group.log.indexOf(item) + 1).filter(({ isOneself }) => !isOneself);
  if (newer.length < group.unread) group.unread -= 1;
  for (const { chat } of sessionsOf(group.member)) chat.send(item);
}

function read(group: Group) {
  for (const item of group.log) if (item.isOneself) item.isOppositeRead = true;
  notify(group.member, "聊天已读", "chatLogRead", { type: 3, json: { chatTableId: group.id } });
}

function type(group: Group, inputStatus: 0 | 1) {
  const json = { inputStatus, chatTableId: group.id };
  notify(group.member, "输入状态", "chatInputStatus", { type: 22, json });
}

function turn(group: Group, status: string) {
  if (group.status === status) return;
  group.status = status;
  const json = { statusMsg: status, chatTableIdList: [group.id] };
  notify(group.member, "营养教练状态", "dietitianStatus", { type: 4, json });
}

function quoteLast(group: Group) {
  const asked = group.log.findLast((item) => item.isOneself && !item.isWithdrawMsg);
  say(group, { ...text("关于这条，我再补充一下"), replyChatLog: asked ? quote(asked) : null });
}

function regret(group: Group) {
  const item = say(group, text("这条发错了，马上撤回"));
  later(5000, () => withdraw(group, item));
}

/** What she does when a text names it. */
const asked: Record<string, (group: Group) => void> = {
  ...Object.fromEntries(
    Object.entries(kinds).map(([word, kind]) => [word, (group: Group) => say(group, kind())]),
  ),
  引用: quoteLast,
  撤回: regret,
  离线: (group) => turn(group, "离线"),
};

/** What a tester can have her do besides. */
const gestures: typeof asked = {
  ...asked,
  已读: read,
  输入: (group) => type(group, 1),
  停止输入: (group) => type(group, 0),
};

interface Attention {
  isSilent: boolean;
  /** Heard, but not answered yet. */
  waiting: ChatItem[];
}
const attention = eachOf<Group, Attention>(() => ({ isSilent: false, waiting: [] }));

/** She reads a message after a second, and answers what has come 2 s after the last one. */
export function hear(group: Group, item: ChatItem) {
  const mind = attention(group);
  if (mind.isSilent) return;
  mind.waiting.push(item);
  later(1000, () => {
    if (item.isOppositeRead || mind.isSilent) return;
    read(group);
    turn(group, "在线");
    type(group, 1);
  });
  later(3000, () => {
    if (mind.waiting.at(-1) === item && !mind.isSilent) answer(group, mind.waiting.splice(0));
  });
}

function answer(group: Group, heard: ChatItem[]) {
  type(group, 0);
  const words = Object.keys(asked).filter((word) =>
    heard.some((item) => item.type === "text" && item.title?.includes(word)),
  );
  for (const word of words) asked[word]?.(group);
  const last = heard.at(-1);
  if (words.length === 0 && last) say(group, text(answerTo(last)));
}

/** The member's main conversation, opened if there is none yet. */
function mainGroup(member: Member): Group {
  const groups = groupsOf(member);
  const group = groups[0] ?? openGroup(member, 0, "减脂服务群");
  if (groups.length === 0) groups.push(group);
  return group;
}

export const dietitianWrites = (member: Member, typed: string): ChatItem =>
  say(mainGroup(member), text(typed));

export interface Direction {
  /** Id of the conversation; the main one if missing. */
  chatTableId?: string;
  /** What she writes. */
  text?: string;
  /** A word of what she does: "图片", "撤回", "已读", "输入" … */
  act?: string;
  /** Whether she keeps from answering. */
  isSilent?: boolean;
}

/** Has her do something at once. */
export function direct(member: Member, { chatTableId, text: typed, act, isSilent }: Direction) {
  const group = groupsOf(member).find(({ id }) => id === chatTableId) ?? mainGroup(member);
  if (isSilent !== undefined) attention(group).isSilent = isSilent;
  if (act) gestures[act]?.(group);
  return typed ? say(group, text(typed)) : {};
}
