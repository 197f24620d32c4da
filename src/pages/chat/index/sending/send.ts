import { $baseUrl, $http, messageOf } from "@/api";
import { $utils } from "@/common/ults";
import { askLog } from "@/features/chat/askLog";
import { copySize } from "@/features/chat/mediaSizes";
import { messageText } from "@/features/chat/messageText";
import { useChatStore, useUserStore } from "@/store";
import type { ChatItem, ShownMessage, UnsentMessage } from "@/types/chat";
import { findArrived } from "./findArrived";
import { queueUp } from "./queueUp";
import { sendFile, SendFailure, uploadFile } from "./sendFile";
import { unsentMessages } from "./unsent";

const NO_ANSWER = "发送超时,请检查网络环境";
/** How long a file still shows that it is being sent, so that its copy is there when it changes. */
const FILE_SHOWN_MS = 1000;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * The messages on their way, by their marks, with what lets the next one go. A send outlives the
 * page that it began on.
 */
const running = new Map<string, () => void>();
export const isOnItsWay = (mark: string) => running.has(mark);

/** Tells the list what has become of a message. */
const show = (chatItem: ShownMessage, chatItemMark: string, isRemove = false) =>
  useChatStore().setReplaceChatItemParams({ chatItemMark, chatItem, isRemove });

function turn(item: UnsentMessage, loadStatus: "loading" | "fail") {
  const turned = { ...item, loadStatus };
  unsentMessages.save(turned);
  show(turned, item.chatItemMark);
}

/** Also for an answer that may be lost: the log can show first that a message has arrived. */
function stopWaiting(mark: string) {
  running.get(mark)?.();
  running.delete(mark);
}

/** The server has it: it waits no longer, and no other one can be taken for it. */
export async function confirm(item: UnsentMessage, record: ChatItem) {
  const { chatItemMark, type, msg } = item;
  unsentMessages.drop(chatItemMark);
  unsentMessages.claim(record.id);
  stopWaiting(chatItemMark);
  if (type !== "text") {
    copySize(msg, record.msg);
    await pause(FILE_SHOWN_MS);
  }
  show({ ...record, chatItemMark, loadStatus: "finish" }, chatItemMark);
}

/** Asks whether an earlier send without an answer has arrived. */
async function findSent(item: UnsentMessage): Promise<ChatItem | undefined> {
  if (item.type !== "text" && !item.upload) return undefined;
  const { chatTableId, afterId: chatLogId } = item;
  const from = chatLogId ? ({ slide: 2, chatLogId } as const) : ({ slide: 1 } as const);
  const page = { chatTableId, pageIndex: 1, pageSize: 50, startTime: null, ...from };
  const reply = await askLog(page);
  if (reply.code !== 200) throw new SendFailure(messageOf(reply.data));
  const waiting = unsentMessages.get(item.chatItemMark) ?? item;
  const record = findArrived([waiting], reply.data.list).get(item.chatItemMark);
  // Its time line belongs to its place in the log.
  return record && { ...record, sendMsgTime: "" };
}

const sendText = (item: UnsentMessage) =>
  $http($baseUrl.sendMsgText, {
    chatTableId: item.chatTableId,
    msg: messageText(item),
    source: 1,
    replyChatLogId: item.replyChatLogId ?? null,
  });

/** A file that has arrived before isn't uploaded again. */
async function post(item: UnsentMessage, isWanted: () => boolean) {
  if (item.type === "text") return sendText(item);
  item.upload ??= await uploadFile(item);
  if (!isWanted()) throw new SendFailure("");
  unsentMessages.save(item);
  return sendFile(item, item.upload);
}

/**
 * Sends a message that shows already, also one that has failed before. While it is on its way, a
 * further call does nothing. Gives the text of a refusal that the user has to read.
 *
 * Texts go one after the other, for they answer each other, and so do photos; no text waits for a
 * photo.
 */
export async function send(given: UnsentMessage): Promise<string | undefined> {
  const { chatItemMark, chatTableId, type } = given;
  if (running.has(chatItemMark)) return undefined;
  const { myTurn, leave } = queueUp(`${chatTableId} ${type}`);
  running.set(chatItemMark, leave);
  const user = useUserStore();
  const { token } = user;
  const isWanted = () => user.token === token && running.has(chatItemMark);
  const item = { ...given, ...unsentMessages.get(chatItemMark) };
  turn(item, "loading");
  try {
    await myTurn;
    if (!isWanted()) return undefined;
    const sent = given.loadStatus === "fail" ? await findSent(item) : undefined;
    const reply = sent ? ({ code: 200, data: sent } as const) : await post(item, isWanted);
    if (!isWanted()) return undefined;
    if (reply.code === 200) {
      await confirm(item, reply.data);
      return undefined;
    }
    turn(item, "fail");
    if (reply.code === 501) return messageOf(reply.data);
    $utils.showToast(messageOf(reply.data));
  } catch (failure) {
    if (isWanted()) giveUp(item, failure);
  } finally {
    stopWaiting(chatItemMark);
  }
  return undefined;
}

/** Finds out whether messages that were cut off have arrived, one after the other. */
export async function check(items: UnsentMessage[]) {
  const user = useUserStore();
  const { token } = user;
  const marks = items.map(({ chatItemMark }) => chatItemMark);
  for (const mark of marks) running.set(mark, () => {});
  for (const mark of marks) {
    const item = unsentMessages.get(mark);
    const sent = item && (await findSent(item).catch(() => undefined));
    running.delete(mark);
    if (!item || user.token !== token) continue;
    if (sent) void confirm(item, sent);
    else turn(item, "fail");
  }
}

function giveUp(item: UnsentMessage, failure: unknown) {
  const { chatItemMark } = item;
  const known = failure instanceof SendFailure ? failure : undefined;
  if (known?.isFinal) {
    unsentMessages.drop(chatItemMark);
    show(item, chatItemMark, true);
  } else {
    turn(item, "fail");
  }
  $utils.showToast(known?.message ?? NO_ANSWER);
}
