// @vitest-environment node
import { expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { ask, server, standIn, tokenOf } from "../testClient";

/** Opens a socket and collects what arrives. */
async function listen(path: string) {
  // Returned while still being filled: messages that come later appear in the same array.
  const arrived: unknown[] = [];
  const socket = await server.injectWS(path);
  socket.on("message", (text) => arrived.push(JSON.parse(String(text))));
  return arrived;
}

test("a message reaches the chat, the badge, and as a push whoever wants it", async () => {
  const token = await tokenOf(4);
  // Object() passes the answer through unchanged but types it loosely, so that data[0] can be
  // read.
  const unread = async () => Object(await ask($baseUrl.selectUserChatTable, { instId: "" }, token));
  // The chat may already hold an unread greeting, so the test counts from here.
  const before = (await unread()).data[0].unreadCount;
  const chat = await listen(`/message-inform/linkChatWebSocket/${token}/DUVIZE`);
  const pushes = await listen("/stand-in/push?clientId=phone-a");
  const write = (text: string) => standIn("chat", { phone: "13800000004", text });

  await ask($baseUrl.user_updateUserInfo, { pushId: "phone-a", chatSendPushStatus: 1 }, token);
  await write("早上好");
  // Turns off pushes only; the second message must still come over the chat socket.
  await ask($baseUrl.user_updateUserInfo, { chatSendPushStatus: 0 }, token);
  await write("记得喝水");

  await expect.poll(() => chat).toMatchObject([{ msg: "早上好" }, { msg: "记得喝水" }]);
  // The array must match in length too, so this also proves that the second message wasn't pushed.
  expect(pushes).toMatchObject([
    { payload: { content: "早上好", url: "/pages/chat/index/index?chatTableId=chat-1004" } },
  ]);
  expect((await unread()).data[0]).toMatchObject({ msg: "记得喝水", unreadCount: before + 2 });
});
