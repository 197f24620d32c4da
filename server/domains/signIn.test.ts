// @vitest-environment node
import { beforeEach, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { resetRecords } from "../records";
import { ask, lastCode, server, standIn, tokenOf } from "../testClient";

/**
 * The tests share this pushId, so signing in twice means the same phone unless another one is
 * given.
 */
const phone = { pushId: "phone-a", pushIdSystemType: 1, source: 1 } as const;
const chinese = (mobile: string) => ({ mobile, countryCode: "86" });

beforeEach(() => {
  resetRecords();
  vi.spyOn(console, "log").mockReturnValue();
});

const signInByCode = (mobile: string, phoneCode: string, pushId = phone.pushId) =>
  ask($baseUrl.codeLogin, { ...phone, ...chinese(mobile), phoneCode, pushId });

test("an SMS code opens one account once, new ones too", async () => {
  await ask($baseUrl.sendLoginPhoneCode, chinese("13911112222"));
  const code = lastCode();
  // A code sent to one number doesn't open another. The failed try must not use the code up
  // either, for the next sign-in needs it.
  expect(await signInByCode("13800000004", code)).toMatchObject({ code: 501 });

  const newcomer = await signInByCode("13911112222", code);
  expect(newcomer.code).toBe(514); // signed in, and offered to bind WeChat
  // The data of the sign-in is the token, also with code 514. A new account is named after the
  // last four digits of its number.
  expect(await ask($baseUrl.userInfo, {}, String(newcomer.data))).toMatchObject({
    data: { nickName: "用户2222", userType: 1, age: 0 },
  });
  // The right number with the right code, but a second time.
  expect(await signInByCode("13911112222", code)).toMatchObject({ code: 501 });
});

test("an old code is refused", async () => {
  await ask($baseUrl.sendLoginPhoneCode, chinese("13800000004"));
  // Six minutes later the code is too old. Only the date moves, so nothing really waits.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 6 * 60_000 });
  expect(await signInByCode("13800000004", lastCode())).toMatchObject({ code: 501 });
  vi.useRealTimers();
});

test("who guesses a password has to wait, even with the right one", async () => {
  const signIn = (password: string) =>
    ask($baseUrl.accountPasswordLogin, { ...phone, mobile: "13800000004", password });

  // Shows that the password is right, so that the refusal after the guesses can only come from the
  // waiting time.
  expect(await signIn("123456")).toMatchObject({ code: 200 });
  // Five wrong tries in a row start the waiting time of 15 seconds.
  for (let guess = 0; guess < 5; guess++) await signIn(`guess${guess}`);
  expect(await signIn("123456")).toMatchObject({ code: 501, data: "尝试次数过多，请15秒后再试" });

  // 16 seconds on, just past the wait, the same password works again.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 16_000 });
  expect(await signIn("123456")).toMatchObject({ code: 200 });
  vi.useRealTimers();
});

test("a sign-in on a second phone signs the first one out and tells it", async () => {
  const signIn = (pushId: string) =>
    ask($baseUrl.accountPasswordLogin, {
      ...phone,
      mobile: "13800000004",
      password: "123456",
      pushId,
    });
  const first = String((await signIn("phone-a")).data);
  const notices: unknown[] = [];
  const socket = await server.injectWS(`/message-inform/linkInformWebSocket/${first}/DUVIZE`);
  // Listens before the second sign-in, since the socket may close before its answer arrives.
  const isClosed = new Promise((resolve) => socket.on("close", resolve));
  socket.on("message", (text) => notices.push(JSON.parse(String(text))));

  const second = String((await signIn("phone-b")).data);
  // The notice comes before the socket closes, so after this the list is complete and can be
  // compared as a whole.
  await isClosed;
  expect(notices).toMatchObject([{ type: 19 }]);
  expect(await ask($baseUrl.userInfo, {}, first)).toMatchObject({ code: 401 });
  expect(await ask($baseUrl.userInfo, {}, second)).toMatchObject({ code: 200 });

  // Signing out ends the token at once, as the second sign-in did with the first one.
  await ask($baseUrl.exitLogin, {}, second);
  expect(await ask($baseUrl.userInfo, {}, second)).toMatchObject({ code: 401 });
});

test("a phone gets the pushes of its last user alone", async () => {
  // Both sign in with the same pushId, so the phone belongs to the second member afterwards.
  for (const mobile of ["13800000004", "13800000005"]) {
    await ask($baseUrl.accountPasswordLogin, { ...phone, mobile, password: "123456" });
  }
  const pushes: { payload: { content: string } }[] = [];
  const line = await server.injectWS(`/stand-in/push?clientId=${phone.pushId}`);
  line.on("message", (text) => pushes.push(JSON.parse(String(text))));
  // The message for the former user goes first. If it were pushed after all, it would be the first
  // in the list and the check of the content would fail.
  await standIn("chat", { phone: "13800000004", text: "for the former one" });
  await standIn("chat", { phone: "13800000005", text: "for the last one" });
  await vi.waitFor(() => expect(pushes).toHaveLength(1));
  expect(pushes[0]?.payload.content).toContain("for the last one");
  line.terminate();
});

test("WeChat signs in by the provider's proof alone, after a number was bound once", async () => {
  const openId = "weixin-of-somebody-new";
  // Asks for a new proof each time, because a proof works only once.
  const prove = async () => (await standIn("identity", { provider: "weixin", openId })).proof;
  const signIn = (proof: string) =>
    // The id that the app names is somebody else's.
    ask($baseUrl.wxLogIn, { ...phone, openId: "weixin-13800000004", type: 1, proof });

  expect(await signIn("made up")).toMatchObject({ code: 501 });
  const proof = await prove();
  const { code, data: userId } = await signIn(proof);
  // The proof is good, but no number is bound yet: the answer is 514 and an id to bind with, not a
  // finished sign-in.
  expect(code).toBe(514);
  expect(await signIn(proof)).toMatchObject({ code: 501 });

  // A second unfinished sign-in of the same WeChat account, kept to be tried after the first has
  // been bound.
  const { data: otherId } = await signIn(await prove());
  const bind = (userId: string, phoneCode: string, mobile = "13911112222") =>
    ask($baseUrl.loginBindMobile, {
      ...chinese(mobile),
      code: phoneCode,
      userId,
      source: 1,
      loginWay: 1,
    });
  await ask($baseUrl.bindingMobileCode, chinese("13911112222"));
  // The code is right, but 1004 is the id of an existing member and not of an unfinished sign-in.
  expect(await bind("1004", lastCode())).toMatchObject({ code: 501 });
  expect(await bind(String(userId), "wrong")).toMatchObject({ code: 501 });
  // The two failures before have not used up the code.
  expect(await bind(String(userId), lastCode())).toMatchObject({ code: 200 });
  await ask($baseUrl.bindingMobileCode, chinese("13911112222"));
  // With a new and valid code, the id itself is what fails: it was bound already.
  expect(await bind(String(userId), lastCode())).toMatchObject({ code: 501 });

  await ask($baseUrl.bindingMobileCode, chinese("13911113333"));
  // Number and code are fine, but this WeChat account got its number through the first id, so the
  // second can't give it another.
  expect(await bind(String(otherId), lastCode(), "13911113333")).toMatchObject({ code: 501 });

  // The number is bound now, so the same account gets 200 where it got 514 before.
  expect(await signIn(await prove())).toMatchObject({ code: 200 });
});

test("a mini-program binds only the number that the server has decoded for its sign-in", async () => {
  const prove = async (provider: string, openId: string): Promise<string> =>
    (await standIn("identity", { provider, openId })).proof;
  // The same code is used twice below, to learn the openid and then as proof of the sign-in;
  // asking for the ids must not spend it.
  const wxCode = await prove("weixin", "mini-newcomer");
  const ids = await ask($baseUrl.miniWxLogIn, { wxCode });
  expect(ids).toMatchObject({ data: { openid: "mini-newcomer" } });
  const signIn = { pushId: "", openId: "mini-newcomer", type: 2, proof: wxCode } as const;
  const { data } = await ask($baseUrl.wxLogIn, signIn);
  const userId = String(data);

  const bind = (mobile: string) =>
    ask($baseUrl.loginBindMobile, { ...chinese(mobile), userId, source: 2, loginWay: 1 });
  // No number has been decoded for this sign-in yet, so even a well-formed one is refused.
  expect(await bind("13800000004")).toMatchObject({ code: 501 });
  const phoneCode = await prove("mobile", "13911114444");
  // The number can't be decoded for another id, and the failed try leaves the code usable for the
  // right one.
  expect(await ask($baseUrl.miniPhoneDecodeCode, { phoneCode, userId: "other" })).toMatchObject({
    code: 501,
  });
  await ask($baseUrl.miniPhoneDecodeCode, { phoneCode, userId });
  // One number is decoded now, but the app names a different one.
  expect(await bind("13800000004")).toMatchObject({ code: 501 });
  expect(await bind("13911114444")).toMatchObject({ code: 200 });
});

test("both sockets make a phone online", async () => {
  const token = await tokenOf(4);
  const isOnline = async () => (await ask($baseUrl.getTokenOnLineStatus, {}, token)).data;
  // A socket opens only for a known token; any other is turned away while connecting.
  await expect(
    server.injectWS("/message-inform/linkChatWebSocket/nobody/DUVIZE"),
  ).rejects.toThrow();

  const chat = await server.injectWS(`/message-inform/linkChatWebSocket/${token}/DUVIZE`);
  // The chat socket alone isn't enough.
  expect(await isOnline()).toBe(false);
  const notice = await server.injectWS(`/message-inform/linkInformWebSocket/${token}/DUVIZE`);
  expect(await isOnline()).toBe(true);

  // Listens before the heartbeat is sent, so a quick answer isn't missed.
  const answer = new Promise((resolve) => chat.once("message", (text) => resolve(String(text))));
  chat.send("心跳");
  expect(await answer).toBe('{"isHeartbeat":true}');
  notice.terminate();
  // The server learns of the closed socket a little later, so the question is repeated. The chat
  // socket is still open, which shows that losing either one is enough.
  await vi.waitFor(async () => expect(await isOnline()).toBe(false));
  chat.terminate();
});
