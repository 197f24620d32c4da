import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import type { FastifyInstance } from "fastify";
import { $baseUrl } from "@/api/baseUrl";
import type { ChatItem } from "@/types/chat";
import { on } from "../api";
import { journal } from "../journal";
import { each } from "../records";
import { pushLinesTo, sessionsOf } from "../sessions";
import { dietitian, type Member, memberWith } from "./members";

/**
 * Without a time the message is dated now; the greeting passes one a day back.
 */
const fromDietitian = (member: Member, msg: string, at = dayjs()): ChatItem => ({
  id: randomUUID(),
  type: "text",
  msg,
  isOneself: false,
  objectName: dietitian.name,
  objectImagePath: dietitian.imagePath,
  chatTableId: chatTableId(member),
  createTime: at.format("YYYY-MM-DD HH:mm:ss"),
  sendMsgTime: at.format("MM-DD HH:mm"),
  isOppositeRead: true,
  isWithdrawMsg: false,
  replyChatLog: null,
});

export const chatTableId = (member: Member) => `chat-${member.id}`;

/** The conversation with the dietitian, which members have from the start of their service. */
const chats = each((member: Member) => {
  // Members of vipType 0 or 1, and those still waiting for a dietitian, start with a closed and
  // empty chat.
  const hasDietitian = member.vipType > 1 && !member.needsDietitian;
  const greeting = `${member.nickName}你好，我是你的营养教练${dietitian.name}。有问题随时问我！`;
  return {
    isOpen: hasDietitian,
    unread: hasDietitian ? 1 : 0,
    log: hasDietitian ? [fromDietitian(member, greeting, dayjs().subtract(1, "day"))] : [],
  };
});

/** A message of the dietitian: over the chat socket, and as a push where the phone asked for it. */
export function dietitianWrites(member: Member, text: string): ChatItem {
  // The chat is brought up to date before anything is sent, so a client that reloads on receipt
  // finds the message and the count in place.
  const chat = chats(member);
  const item = fromDietitian(member, text);
  // Her first message opens the conversation for a member who started without one.
  chat.isOpen = true;
  chat.unread += 1;
  chat.log.push(item);

  // Each session gets the message on its socket, while the push depends on that session's own
  // setting. With two phones, one may be pushed to and the other not.
  for (const session of sessionsOf(member)) {
    session.chat.send(item);
    if (!session.pushesChat) continue;
    pushLinesTo(session.clientId).send({
      payload: {
        title: dietitian.name,
        content: text,
        url: `/pages/chat/index/index?chatTableId=${chatTableId(member)}`,
        icon: dietitian.imagePath,
      },
    });
  }
  return item;
}

export const handlers = [
  on($baseUrl.selectUserChatTable).forMember(({ member }) => {
    const { isOpen, unread, log } = chats(member);
    const last = log.at(-1);
    // A closed or empty conversation gives an empty list, as a row needs a last message for its
    // text and time.
    if (!isOpen || !last) return [];
    return [
      {
        chatTableId: chatTableId(member),
        chatTableName: "减脂服务群",
        chatTableImagePath: dietitian.imagePath,
        dietitianOnLineStatus: 1,
        dietitianOnLineStatusStr: "在线",
        msg: last.msg,
        chatTableShowTime: last.sendMsgTime,
        unreadCount: unread,
      },
    ];
  }),

  on($baseUrl.selectUserIsExistUnread).forMember(({ member }) => chats(member).unread > 0),

  /** Pre-sales advice is given in WeCom, coaching in the app; everybody else picks a conversation. */
  on($baseUrl.getQYWXCustomerServiceInfo).forMember(({ member }) => ({
    redirectChatType:
      member.vipType === 1 ? "QYWXCustomerService" : member.vipType === 5 ? "" : "AppChatUI",
    qywxCorpId: "ww0123456789abcdef",
    qywxUrl: "https://work.weixin.example/kfid/tarvina",
  })),

  on($baseUrl.rewardRecommendConsultAndBoundAgent).forMember(({ member }) => {
    // Leaves only a journal entry with the member's id; the chat itself doesn't change.
    journal().push({ kind: "consult", userId: member.id });
  }),
];

/**
 * Answers with the message as it was logged, by the same path as any other of hers, sockets and
 * pushes included.
 */
export function standIn(server: FastifyInstance) {
  server.post<{ Body: { phone: string; text: string } }>("/stand-in/chat", async ({ body }) =>
    dietitianWrites(memberWith(body.phone), body.text),
  );
}
