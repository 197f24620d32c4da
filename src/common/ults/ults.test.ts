/*
 * Calls `$utils` as the app does and judges it by the requests, moves and toasts that come out.
 * The API, pages, phone and overlays are mocks, while the stores are real and start on a fresh
 * Pinia for each test. By default there is a token, one page is open and requests succeed without
 * data; a test that needs other answers sets them before its call.
 */
import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import { useChatStore } from "@/store";
import { $utils } from ".";

const { $http, $baseUrl, pages, phone, showToast } = vi.hoisted(() => ({
  $http: vi.fn(),
  /** Each key stands for its endpoint. */
  $baseUrl: new Proxy({}, { get: (_, key) => key }),
  pages: {
    openPages: vi.fn(),
    topPage: vi.fn(),
    navigate: vi.fn(),
    redirect: vi.fn(),
    relaunch: vi.fn(),
    switchTab: vi.fn(),
  },
  phone: {
    system: { info: () => ({ platform: "android", uniPlatform: "app", statusBarHeight: 20 }) },
    chatProvider: { providers: vi.fn(), openCustomerService: vi.fn() },
  },
  showToast: vi.fn(),
}));
vi.mock("@/api", () => ({
  $http,
  $baseUrl,
  // These wrappers hand back what they get, so `$http` sees the bare endpoint key and the tests
  // can compare it as a string.
  unprompted: (endpoint: unknown) => endpoint,
  silent: (endpoint: unknown) => endpoint,
  answered: (reply: unknown) => reply,
  messageOf: String,
  useSignInKeeper: vi.fn(),
}));
vi.mock("@/platform/pages", () => pages);
vi.mock("@/platform/phone", () => ({ phone }));
vi.mock("@/platform/overlays", () => ({ showToast }));

beforeEach(() => {
  // This forgets the calls but not the answers that were set, so the defaults for `$http` and
  // `openPages` are set again below.
  vi.clearAllMocks();
  // The stored value is JSON, hence the quotes inside the quotes.
  localStorage.setItem("token", '"T1"');
  setActivePinia(createPinia());
  $http.mockResolvedValue({ code: 200, data: null });
  pages.openPages.mockReturnValue([{ route: "pages/my/a/a", title: "我的" }]);
});

test("a log entry without a path is about the top page", () => {
  $utils.bdLog({ type: "Touch", typeText: "分享" });
  expect($http).toHaveBeenCalledWith("bdLog_saveDBlog", {
    type: "Touch",
    typeText: "分享",
    platform: "android",
    uniPlatform: "app",
    path: "pages/my/a/a",
    purePath: "pages/my/a/a",
    pageName: "我的",
    objectId: "pages/my/a/a",
    objectType: "page",
    objectName: "我的",
  });
  // An entry with a path of its own may be about another page, so it doesn't borrow the name of
  // the open one.
  $utils.bdLog({ type: "View", path: "pages/b/b", purePath: "pages/b/b" });
  expect($http.mock.lastCall?.[1]).not.toHaveProperty("pageName");
});

// The relation id in a path is found in any letter case and runs to the end of the text, "&a=1"
// included. In the third row nothing is counted: an object id only counts when there is no path.
test.each([
  [["7", "/x?rmdId=8", "9"], { rmdId: "7" }],
  [["", "/x?RMDID=8&a=1", "9"], { rmdId: "8&a=1" }],
  [["", "/x", "9"], undefined],
  [["", "", "9"], { objectId: "9" }],
])("the share %j is counted as %j", ([rmdId, path, objectId], counted) => {
  $utils.uniPlusShareCount(rmdId, path, objectId);
  // Without a request there is no last call, and this gives the undefined that the third row
  // expects.
  expect($http.mock.lastCall?.[1]).toEqual(counted);
});

test("a relation id is put into a share path, and replaced", () => {
  const path = "/pages/common/transfer/transfer?rmdId=";
  // The key is already there with an empty value, so "rmdId=" becomes "rmdId=7" and isn't added a
  // second time.
  const first = $utils.montageUrlParam(path, "rmdId", "7");
  expect(first).toBe(`${path}7`);
  expect($utils.montageUrlParam(first, "rmdId", "8")).toBe(`${path}8`);
  expect($utils.montageUrlParam("/a", "rmdId", "7")).toBe("/a?rmdId=7");
  // A query that lacks the key is left as it is.
  expect($utils.montageUrlParam("/a?b=1", "rmdId", "7")).toBe("/a?b=1");
});

test.each([
  [
    "the coach's chat",
    { redirectChatType: "AppChatUI" },
    pages.switchTab,
    "/pages/chat/index/index",
  ],
  ["the list of chats", { redirectChatType: "" }, pages.navigate, "/pages/example/chat"],
  ["the list of chats after a failure", null, pages.navigate, "/pages/example/chat"],
])("a consultation leads to %s", async (_, decision, move, target) => {
  $http.mockImplementation(async (key) => {
    // Only the question about customer service gets the row's decision; other requests succeed as
    // usual.
    if (key !== "getQYWXCustomerServiceInfo") return { code: 200, data: null };
    if (!decision) throw new Error("offline");
    return { code: 200, data: decision };
  });
  await $utils.uniConsultNow();
  expect(move).toHaveBeenCalledExactlyOnceWith(target);
});

test("a double tap consults once, and nobody who has moved on", async () => {
  // The promise runs its function at once, so `decide` is already the real resolver when the calls
  // below start.
  let decide = () => {};
  const decision = new Promise<void>((resolve) => (decide = resolve));
  $http.mockReturnValue(decision);
  const first = $utils.uniConsultNow();
  const second = $utils.uniConsultNow();
  // Set after both calls have begun: the page seen once the answer is in differs from the one they
  // started on.
  pages.topPage.mockReturnValueOnce("another page");
  decide();
  await Promise.all([first, second]);
  expect($http).toHaveBeenCalledTimes(2); // the report and the question
  expect(pages.navigate).not.toHaveBeenCalled();
});

test("customer service opens in the chat app, where there is one", async () => {
  phone.chatProvider.providers.mockResolvedValue(["weixin"]);
  await $utils.intoQYWXCustomerService("corp", "https://work.example");
  expect(phone.chatProvider.openCustomerService).toHaveBeenCalledWith({
    corpid: "corp",
    url: "https://work.example",
  });
  expect(showToast).not.toHaveBeenCalled();

  // A refusal by the chat app and a missing chat app must end in the same toast, so two equal ones
  // are expected.
  phone.chatProvider.openCustomerService.mockRejectedValueOnce(new Error("refused"));
  await $utils.intoQYWXCustomerService("corp", "https://work.example");
  phone.chatProvider.providers.mockResolvedValue([]);
  await $utils.intoQYWXCustomerService("corp", "https://work.example");
  const told = [expect.objectContaining({ title: "当前环境不支持微信操作", icon: "error" })];
  expect(showToast.mock.calls).toEqual([told, told]);
});

// Only the boolean true counts as connected. The text "true" and a failed request both lead to
// opening the sockets again.
test.each([
  [{ code: 200, data: true }, 0],
  [{ code: 200, data: "true" }, 2],
  [{ code: 500, data: "" }, 2],
])("sockets that the server sees as %j are opened %i times", async (reply, times) => {
  // The spy stands in for the store's method, so no real socket is opened.
  const setSocket = vi.spyOn(useChatStore(), "setSocket").mockReturnValue();
  $http.mockResolvedValue(reply);
  await $utils.checkWsConnectStatus();
  expect(setSocket).toHaveBeenCalledTimes(times);
});

test("a refused reminder says why", async () => {
  // The server gives its reason in `data`, which ends up behind the fixed text of the toast.
  $http.mockResolvedValue({ code: 501, data: "动态已删除" });
  await $utils.clearSnsRemind("1", ["TO_VIEW_LIKE"], "7");
  expect(showToast).toHaveBeenCalledWith(
    expect.objectContaining({ title: "清零社交提醒信息时发生错误:动态已删除" }),
  );
});
