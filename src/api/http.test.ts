/*
 * Tests the path of a call from $http or RequestClient down to the phone's HTTP service, which is
 * mocked together with the page list and the overlays. A test sets the raw answer, makes the call,
 * and then looks at what was sent, what came back, which toast appeared and what the sign-in
 * keeper was asked. The stored token is real shared state: beforeEach sets it to T1, and some
 * tests change or lose it. What has already been told to the user lives in the client and outlasts
 * a single test.
 */
import { beforeEach, expect, test, vi } from "vitest";
import type { HttpService } from "@/platform/phone";
import { storage } from "@/settings/storage";
import {
  $baseUrl,
  $http,
  answered,
  isLost,
  quietly,
  showRefusal,
  silent,
  unprompted,
  useSignInKeeper,
} from ".";
import { isNeverSent } from "./replyRules";
import { RequestClient } from "./request";

/**
 * Vitest moves vi.mock above the imports, so the mocks that its factories use must exist even
 * earlier; vi.hoisted sees to that.
 */
const { request, upload, openPages, overlays, unmask } = vi.hoisted(() => ({
  request: vi.fn<HttpService["request"]>(),
  upload: vi.fn<HttpService["upload"]>(),
  openPages: vi.fn<() => { route: string }[]>(),
  overlays: { showToast: vi.fn(), shownToast: vi.fn(), maskPage: vi.fn() },
  unmask: vi.fn(),
}));
vi.mock("@/platform/phone", () => ({ phone: { http: { request, upload } } }));
vi.mock("@/platform/pages", () => ({ openPages }));
vi.mock("@/platform/overlays", () => overlays);

const keeper = { askForSignIn: vi.fn(), signOut: vi.fn() };
const answerWith = (statusCode: number, data: unknown) =>
  request.mockResolvedValue({ statusCode, data });

beforeEach(() => {
  // The reset drops return values as well as calls, so the ones that the client relies on are set
  // again below.
  vi.resetAllMocks();
  overlays.maskPage.mockReturnValue(unmask);
  openPages.mockReturnValue([]);
  useSignInKeeper(keeper);
  storage.write("token", "T1");
});

test("a request carries the token and where the user is", async () => {
  answerWith(200, { code: 200, data: null });
  // The last open page is the current one, and the one before it is the previous one.
  openPages.mockReturnValue([{ route: "pages/example/index" }, { route: "pages/home/a/a" }]);
  const record = { bodyWeight: 60.5, resistance: 500, tippedType: 1 } as const;
  await expect($http($baseUrl.upperScale, record)).resolves.toEqual({ code: 200, data: null });
  expect(request).toHaveBeenCalledWith({
    url: `${location.origin}/user-center/home/SelfWeight/upperScale`,
    method: "POST",
    data: record,
    header: {
      "content-type": "application/json",
      token: "T1",
      KxCurPagePath: "pages/home/a/a",
      KxPrePagePath: "pages/example/index",
    },
  });
});

test("without a sign-in a gated operation isn't sent, an open one is", async () => {
  // An empty token counts as no sign-in.
  storage.write("token", "");
  answerWith(200, { code: 200, data: [] });
  await expect($http($baseUrl.taskProgress, {}, true)).rejects.toThrow(
    "暂未登录,已阻止此次API请求~",
  );
  expect(keeper.askForSignIn).toHaveBeenCalledExactlyOnceWith(undefined);
  expect(keeper.signOut).toHaveBeenCalledOnce();
  // Here answered turns the rejection into a reply with the text in data. isNeverSent knows that
  // text even behind a prefix that a caller has put before it.
  const reply = await answered($http(unprompted($baseUrl.taskProgress)));
  expect(isNeverSent(`获取计划首页信息发生错误:${reply.data}`)).toBe(true);
  expect(keeper.askForSignIn).toHaveBeenLastCalledWith(true);
  // The first call asked for a mask with its third argument, but the sign-in check comes before
  // it.
  expect(overlays.maskPage).not.toHaveBeenCalled();
  expect(request).not.toHaveBeenCalled();

  await $http($baseUrl.userInfo);
  expect(request).toHaveBeenCalledOnce();
});

// The columns are the title, the HTTP status, the body, the expected toast, and whether the
// sign-in ends. Codes 514 and 500 bring no toast from here.
test.each<[string, number, unknown, string | undefined, boolean]>([
  ["success", 200, { code: 200, data: 1 }, undefined, false],
  ["refusal", 200, { code: 501, data: "余额不足" }, "余额不足", false],
  ["refusal without a text", 200, { code: 400, data: { a: 1 } }, "请求出错,稍后重试", false],
  ["sign-in that needs a binding", 200, { code: 514, data: "token" }, undefined, false],
  ["ended sign-in", 401, { code: 401, data: "请登录" }, "请登录", true],
  ["account locked", 200, { code: 999, data: "请登录" }, "请登录", true],
  ["server failure", 500, { code: 500, data: "系统错误" }, undefined, false],
])("%s", async (_, status, body, toast, isSignInOver) => {
  answerWith(status, body);
  // A body with a code resolves unchanged even under HTTP 401 or 500; only the lack of such a body
  // rejects.
  await expect($http($baseUrl.taskProgress, {}, true)).resolves.toEqual(body);
  expect(overlays.showToast.mock.lastCall?.[0].title).toBe(toast);
  expect(unmask).toHaveBeenCalledOnce();
  expect(keeper.askForSignIn).toHaveBeenCalledTimes(isSignInOver ? 1 : 0);
  expect(storage.read("token")).toBe(isSignInOver ? undefined : "T1");
});

test("nobody hears of a refused report", async () => {
  answerWith(200, { code: 501, data: "余额不足" });
  await $http(silent($baseUrl.taskProgress));
  expect(overlays.showToast).not.toHaveBeenCalled();
});

test("no reply rejects, says nothing and frees the page", async () => {
  // This body has no code, so status 404 rejects. The same kind of page under status 200 resolves
  // as a made-up 500 in the next test.
  answerWith(404, "<html>");
  await expect($http($baseUrl.taskProgress, {}, true)).rejects.toMatchObject({
    response: { statusCode: 404 },
  });
  request.mockRejectedValue(new Error("offline"));
  await expect($http($baseUrl.taskProgress, {}, true)).rejects.toThrow("offline");
  // One for the 404 and one for the lost connection: a mask left behind would block the page.
  expect(unmask).toHaveBeenCalledTimes(2);
  expect(overlays.showToast).not.toHaveBeenCalled();
});

test("a page in place of the reply counts as a failure", async () => {
  answerWith(200, "<html>Wi-Fi sign-in</html>");
  const reply = await $http($baseUrl.taskProgress);
  expect(reply).toEqual({ code: 500, data: "请求出错,稍后重试" });
});

// Null, empty and absent data all give way to the message beside them.
test.each([{ data: null }, { data: "" }, {}])(
  "a refusal with %o says what stands beside it, and is no lost answer",
  async (rest) => {
    answerWith(200, { code: 500, message: "库存不足", ...rest });
    const reply = await $http($baseUrl.taskProgress);
    expect([reply.data, isLost(reply)]).toEqual(["库存不足", false]);
    expect(overlays.showToast.mock.lastCall?.[0].title).toBe("库存不足");
  },
);

test("ids are texts, at whatever depth a server sends numbers", async () => {
  // total stays a number because its name is not that of an id, and the couponId of 0 is kept as 0
  // rather than becoming the text "0".
  const data = { id: 7, total: 7, list: [{ specsIdOne: 8, checkIdList: [1, 2], couponId: 0 }] };
  answerWith(200, { code: 200, data });
  expect((await $http($baseUrl.taskProgress)).data).toEqual({
    id: "7",
    total: 7,
    list: [{ specsIdOne: "8", checkIdList: ["1", "2"], couponId: 0 }],
  });
});

test("what fails again without a deed of the user's is told once", async () => {
  // A pointerup stands for a deed of the user's. It is needed at the start because an earlier test
  // has met this same failure.
  dispatchEvent(new Event("pointerup"));
  answerWith(200, "<html>Wi-Fi sign-in</html>");
  await $http($baseUrl.taskProgress);
  await $http($baseUrl.taskProgress);
  expect(overlays.showToast).toHaveBeenCalledTimes(1);
  // A scale has read a weight meanwhile.
  await $http($baseUrl.upperScale, { bodyWeight: 60.5, resistance: 500, tippedType: 1 });
  expect(overlays.showToast).toHaveBeenCalledTimes(2);
  // quietly holds the toast back, and showRefusal then shows it although the same failure was told
  // before: the count goes from 2 to 3.
  showRefusal(await quietly(() => $http($baseUrl.taskProgress)));
  expect(overlays.showToast).toHaveBeenCalledTimes(3);
  dispatchEvent(new Event("pointerup"));
  await $http($baseUrl.taskProgress);
  expect(overlays.showToast).toHaveBeenCalledTimes(4);
});

test("a late 401 leaves a newer sign-in alone", async () => {
  // The new token is stored while the request, sent with T1, is still under way. The 401 speaks of
  // T1, so T2 must survive it.
  request.mockImplementation(async () => {
    storage.write("token", "T2");
    return { statusCode: 401, data: { code: 401, data: "请登录" } };
  });
  await $http($baseUrl.taskProgress);
  expect(storage.read("token")).toBe("T2");
  expect(keeper.askForSignIn).not.toHaveBeenCalled();
});

test("a client adds query parameters, and can be told to hold back", async () => {
  answerWith(200, {});
  const client = new RequestClient();
  // The address already has a query, so the parameters are joined with an ampersand. The space
  // becomes %20, not a plus sign.
  await client.get("/a?x=1", { params: { name: "小 鱼", page: 2 } });
  expect(request.mock.lastCall?.[0].url).toBe(
    `${location.origin}/a?x=1&name=%E5%B0%8F%20%E9%B1%BC&page=2`,
  );
  client.interceptor.request((_, cancel) => cancel());
  await expect(client.post("https://other.example/b", {})).rejects.toThrow("handle cancel");
  // Still the one call of the get above; the cancelled post never reached the phone.
  expect(request).toHaveBeenCalledOnce();
});

test("an upload carries the token and leaves the content type to the phone", async () => {
  // An upload without a readable envelope rejects with its HTTP status.
  upload.mockResolvedValue({ statusCode: 413, data: "" });
  const file = { filePath: "local:1.png", name: "file", formData: { filename: "file" } };
  await expect(new RequestClient().upload("/up", file)).rejects.toThrow("HTTP 413");
  // No content type is passed: for multipart it must name the boundary, which is known where the
  // body is built.
  expect(upload).toHaveBeenCalledWith({
    ...file,
    url: `${location.origin}/up`,
    header: { token: "T1" },
  });
});
