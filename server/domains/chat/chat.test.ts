// @vitest-environment node
import { afterAll, beforeEach, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { ChatItem, ChatLogQuery } from "@/types/chat";
import { ask, server, standIn, tokenOf } from "../../testClient";

/** Opens a socket and collects what arrives. */
async function listen(path: string) {
  // The caller gets this array at once and sees it grow as messages come in.
  const arrived: unknown[] = [];
  const socket = await server.injectWS(path);
  socket.on("message", (text) => arrived.push(JSON.parse(String(text))));
  return arrived;
}

const phone = "13800000004";
const chatTableId = "chat-1004";
/**
 * log and sendText use whatever token is set at the time of the call, so a test changes member by
 * assigning it.
 */
let token: string;

async function log(query: Partial<ChatLogQuery> = {}) {
  // The query comes last, so a test can override any of the defaults, such as the page size of 4.
  const page = { chatTableId, pageIndex: 1, pageSize: 4, slide: 1, ...query } as const;
  return Object((await ask($baseUrl.selectChatLogMsg, page, token)).data) as {
    list: ChatItem[];
    hasNextPage: boolean;
  };
}
const sendText = (msg: string, fields = {}) =>
  ask($baseUrl.sendMsgText, { chatTableId, msg, source: 1, ...fields }, token);

// Fetching the token anew also undoes a change of member left by the test before.
beforeEach(async () => {
  await standIn("reset", {});
  token = await tokenOf(4);
});
afterAll(() => server.close());

test("a message reaches the chat, the badge, and as a push whoever wants it", async () => {
  const unread = async () => Object(await ask($baseUrl.selectUserChatTable, { instId: "" }, token));
  // Taken first because the seeded conversation may already have unread messages.
  const before = (await unread()).data[0].unreadCount;
  const chat = await listen(`/message-inform/linkChatWebSocket/${token}/DUVIZE`);
  const pushes = await listen("/stand-in/push?clientId=phone-a");
  const write = (text: string) => standIn("chat", { phone, text });

  await ask($baseUrl.user_updateUserInfo, { pushId: "phone-a", chatSendPushStatus: 1 }, token);
  await write("早上好");
  // From here on only the socket should deliver; the first message was written while pushes were
  // on.
  await ask($baseUrl.user_updateUserInfo, { chatSendPushStatus: 0 }, token);
  await write("记得喝水");

  // Sockets deliver with a delay, so this waits until both messages are there, in the order
  // written.
  await expect.poll(() => chat).toMatchObject([{ msg: "早上好" }, { msg: "记得喝水" }]);
  // One entry only: an extra push for the second message would fail the match.
  expect(pushes).toMatchObject([
    { payload: { content: "早上好", url: `/pages/chat/index/index?chatTableId=${chatTableId}` } },
  ]);
  // Both messages count as unread, whether pushed or not.
  expect((await unread()).data[0]).toMatchObject({ msg: "记得喝水", unreadCount: before + 2 });
});

test("pages lead away from a message on both sides, and each begins with it", async () => {
  // One page with the whole log of 12, as the yardstick for the small pages below.
  const newest = await log({ pageSize: 12 });
  const ids = newest.list.map(({ id }) => id);
  // The eighth message, with seven before it in the list and four after.
  const anchor = { chatLogId: ids[7] };
  const idsOf = async (query: Partial<ChatLogQuery>) => (await log(query)).list.map(({ id }) => id);

  // Slide 1 takes the anchor and the three before it, places 4 to 7; its second page takes places
  // 0 to 3.
  expect(await idsOf(anchor)).toEqual(ids.slice(4, 8));
  expect(await idsOf({ ...anchor, pageIndex: 2 })).toEqual(ids.slice(0, 4));
  // Slide 2 goes the other way, again with the anchor included: places 7 to 10, which leaves only
  // place 11 for the second page.
  expect(await idsOf({ ...anchor, slide: 2 })).toEqual(ids.slice(7, 11));
  expect(await log({ ...anchor, slide: 2, pageIndex: 2 })).toMatchObject({
    list: [{ id: ids[11] }],
    hasNextPage: false,
  });
  // The time is cut back to midnight, so the query starts with the whole day of the sixth message.
  const day = await log({ startTime: newest.list[5]?.createTime.replace(/ .*/, " 00:00:00") });
  expect(day.list).toHaveLength(4);
});

test("the dietitian reads, types, and answers in the kind that is asked for", async () => {
  const chat = await listen(`/message-inform/linkChatWebSocket/${token}/DUVIZE`);
  const notices = await listen(`/message-inform/linkInformWebSocket/${token}/DUVIZE`);
  // Only these two timers are faked; the rest of the event loop runs on, or the requests below
  // would hang.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  try {
    // The title keeps the text as typed, while msg has the "<" escaped and the emoticon turned
    // into an image.
    expect(await sendText("1<2 [微笑]")).toMatchObject({
      data: { title: "1<2 [微笑]", msg: expect.stringMatching(/^1&lt;2 <img src="http.+" \/>$/) },
    });
    await sendText("有图片和文件吗？");
    // Both texts were sent at the same faked time. At 1000 ms she reads them together, hence a
    // single read notice; at 3000 ms only the timer of the last one answers, for both.
    vi.advanceTimersByTime(3000);
  } finally {
    // Done even if an expectation fails, so that later tests don't inherit the faked timers.
    vi.useRealTimers();
  }
  // One reply for each word that the text names, "图片" and "文件", and no general answer besides.
  await expect.poll(() => chat).toMatchObject([{ type: "image" }, { type: "file" }]);
  // Read, typing, no longer typing: the order in which hear and answer send them.
  expect(notices).toMatchObject([
    { typeEnglish: "chatLogRead" },
    { type: 22, json: { inputStatus: 1, chatTableId } },
    { type: 22, json: { inputStatus: 0, chatTableId } },
  ]);
});

test("nobody reaches into another member's chat, and a paused member isn't heard", async () => {
  // A message of the first member, which the second one then tries to quote, withdraw and delete.
  const [own] = (await log()).list;
  const mine = token;
  token = await tokenOf(6);
  const chatLogId = own?.id ?? "";
  // All of these run as the second member. The third call names a different chat but quotes the
  // foreign message, so the quote has to be checked apart from the chat.
  const answers = [
    await ask(
      $baseUrl.selectChatLogMsg,
      { chatTableId, pageIndex: 1, pageSize: 4, slide: 1 },
      token,
    ),
    await sendText("你好"),
    await sendText("你好", { chatTableId: "chat-1006", replyChatLogId: chatLogId }),
    await ask($baseUrl.chatSelectImageOrVideo, { chatLogId, direction: -1, pageSize: 15 }, token),
    await ask($baseUrl.withdrawMsg, { chatLogId, source: "DUVIZE" }, token),
    await ask($baseUrl.delMsg, { chatLogId, source: "DUVIZE" }, token),
    await ask($baseUrl.updateHasRead, { chatTableId, source: 1 }, token),
  ];
  // Comparing whole arrays shows at which place a call got through.
  expect(answers.map(({ code }) => code)).toEqual(answers.map(() => 501));

  token = mine;
  // The message is still first in its owner's log, so the refused calls left no trace.
  expect((await log()).list[0]?.id).toBe(chatLogId);
  // This member writes to a chat with the matching number, so it is the pause that is tested, not
  // ownership.
  token = await tokenOf(3);
  expect(await sendText("你好", { chatTableId: "chat-1003" })).toMatchObject({ code: 501 });
});

test("files from elsewhere don't get into the chat", async () => {
  // The chat is the member's own and the token is valid, so neither of them accounts for the
  // refusal.
  const file = { chatTableId, type: 1, fileSize: "1KB", originalFilename: "", source: 1 } as const;
  const answer = await ask(
    $baseUrl.sendMsgFile,
    { ...file, isEmoImage: false, fileUrl: "https://elsewhere.example/a.png" },
    token,
  );
  expect(answer.code).toBe(501);
});
