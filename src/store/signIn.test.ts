import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import { storage } from "@/settings/storage";
import type { UserInfo } from "@/types/account";
import { ownStorage, startStore, useChatStore, useUserStore } from ".";

const { $http, form, pages, removeBefore, uniRouter } = vi.hoisted(() => {
  const form = { hook: () => {} };
  return {
    form,
    $http: vi.fn(),
    uniRouter: vi.fn(),
    removeBefore: vi.fn<(time: number) => Promise<void>>(),
    pages: {
      openPages: vi.fn(),
      topPage: vi.fn(() => form),
      renewPages: vi.fn(),
      relaunch: vi.fn(),
      switchTab: vi.fn(),
      back: vi.fn(),
      moveAfter: vi.fn(async (_page: unknown, _ms: number, move: () => unknown) => move()),
    },
  };
});
vi.mock("@/api", () => ({
  $http,
  $baseUrl: {},
  unprompted: (endpoint: unknown) => endpoint,
  silent: (endpoint: unknown) => endpoint,
  useSignInKeeper: vi.fn(),
}));
vi.mock("@/platform/pages", () => pages);
vi.mock("@/platform/phone", () => ({ phone: { files: { removeBefore } } }));

const openPage = (...routes: string[]) =>
  pages.openPages.mockReturnValue(routes.map((route) => ({ route })));

beforeEach(() => {
  vi.resetAllMocks();
  localStorage.clear();
  setActivePinia(createPinia());
  const chat = useChatStore();
  vi.spyOn(chat, "setSocket").mockReturnValue();
  vi.spyOn(chat, "socketClose").mockReturnValue();
  startStore({ uniRouter });
  removeBefore.mockResolvedValue();
  $http.mockResolvedValue({ code: 200, data: { id: "7" } });
});

test.each([
  ["a tab page opens afresh", "pages/example/my", pages.relaunch, "/pages/example/my"],
  ["an ordinary page shows again", "pages/plan/example-details/example-details", pages.back],
  [
    "past the sign-in page, home",
    "pages/login/sign-in/sign-in",
    pages.switchTab,
    "/pages/example/index",
  ],
])("after a sign-in %s", async (_, beneath, move, ...target) => {
  openPage("pages/example/index", beneath, "pages/login/verification/verification");
  const user = useUserStore();
  user.LOGIN_TIP(true);
  await user.setTokenAndBack("T1");
  expect(storage.read("token")).toBe("T1");
  expect(user).toMatchObject({ token: "T1", showLoginTip: false });
  expect(useChatStore().setSocket).toHaveBeenCalledTimes(2);
  expect(move).toHaveBeenCalledExactlyOnceWith(...target);
});

test("a sign-in leads back though the user's record doesn't arrive", async () => {
  openPage("pages/example/index", "pages/plan/a/a", "pages/login/sign-in/sign-in");
  $http.mockRejectedValue(new Error("offline"));
  await useUserStore().setTokenAndBack("T1");
  expect(pages.back).toHaveBeenCalledOnce();
});

test("a sign-in can lead to a page of its own", async () => {
  await useUserStore().setTokenAndGo({ token: "T1", url: "/pages/login/bind-weixin/bind-weixin" });
  expect(uniRouter).toHaveBeenCalledWith({ url: "/pages/login/bind-weixin/bind-weixin" });
  expect($http).not.toHaveBeenCalled();
});

test("a sign-out leaves nothing of the sign-in", async () => {
  const user = useUserStore();
  await user.setTokenAndGo({ token: "T1", url: "/" });
  await user.setNewUserInfo();
  user.OUT_LOGIN();
  expect(user).toMatchObject({ token: "", userInfo: null });
  expect(storage.read("token")).toBeUndefined();
  expect(storage.read("userInfo")).toBe("");
  expect(useChatStore().socketClose).toHaveBeenCalledTimes(2);
});

test("a record that arrives after the sign-out is dropped", async () => {
  const user = useUserStore();
  await user.setTokenAndGo({ token: "T1", url: "/" });
  const fetching = user.setNewUserInfo();
  user.OUT_LOGIN();
  await fetching;
  expect(user.userInfo).toBeNull();
});

test("the next user of the phone finds nothing of the last one", async () => {
  openPage("pages/example/index", "pages/plan/a/a", "pages/login/sign-in/sign-in");
  const user = useUserStore();
  const chat = useChatStore();
  const signInAs = async (id: string) => {
    $http.mockResolvedValue({ code: 200, data: { id } });
    await user.setTokenAndBack(`token of ${id}`);
  };
  await signInAs("7");
  user.SetOpenid("open-7");
  chat.setUnreadCount(3);
  ownStorage.write("chatDrafts", { room: "unsent" });

  user.OUT_LOGIN();
  expect(ownStorage.read("chatDrafts")).toBeUndefined();
  await signInAs("7");
  expect(ownStorage.read("chatDrafts")).toEqual({ room: "unsent" });
  expect(pages.renewPages).not.toHaveBeenCalled();
  expect(removeBefore).not.toHaveBeenCalled();

  await signInAs("8");
  expect(pages.renewPages).toHaveBeenCalledExactlyOnceWith(form);
  expect(ownStorage.read("chatDrafts")).toBeUndefined();
  expect(JSON.stringify(storage.read("own"))).not.toContain("unsent");
  expect(removeBefore).toHaveBeenCalledOnce();
  expect(user.openid).toBe("");
  expect(chat.unreadCount).toBe(0);
});

test("a user whose record is slow or lost is nobody until it comes", async () => {
  vi.useFakeTimers();
  openPage("pages/example/index", "pages/plan/a/a", "pages/login/sign-in/sign-in");
  const user = useUserStore();
  user.USER_INFO({ id: "7" } as UserInfo);
  ownStorage.write("isOriginWeightSecond", true);

  let fail = () => {};
  $http.mockReturnValue(new Promise((_, reject) => (fail = reject)));
  const signingIn = user.setTokenAndBack("T8");
  expect(user.userInfo).toBeNull();
  await vi.advanceTimersByTimeAsync(5000);
  await signingIn;
  expect(pages.renewPages).toHaveBeenCalledOnce();
  expect(pages.back).toHaveBeenCalledOnce();
  expect(ownStorage.read("isOriginWeightSecond")).toBeUndefined();
  ownStorage.write("chatDrafts", { room: "1" });

  const known = user.known();
  fail();
  await vi.advanceTimersByTimeAsync(0);
  $http.mockResolvedValue({ code: 200, data: { id: "8" } });
  await user.known();
  expect(await known).toEqual({ id: "8" });
  expect(ownStorage.read("chatDrafts")).toEqual({ room: "1" });
  vi.useRealTimers();
});
