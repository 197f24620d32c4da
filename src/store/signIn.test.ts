import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import { storage } from "@/settings/storage";
import { startStore, useChatStore, useUserStore } from ".";

const { $http, pages, uniRouter } = vi.hoisted(() => ({
  $http: vi.fn(),
  uniRouter: vi.fn(),
  pages: { openPages: vi.fn(), relaunch: vi.fn(), switchTab: vi.fn(), back: vi.fn() },
}));
vi.mock("@/api", () => ({ $http, $baseUrl: {}, useSignInKeeper: vi.fn() }));
vi.mock("@/platform/pages", () => pages);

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

test("a user who goes back while the sign-in ends is left there", async () => {
  openPage("pages/example/index", "pages/plan/a/a", "pages/login/sign-in/sign-in");
  const ending = useUserStore().setTokenAndBack("T1");
  openPage("pages/example/index", "pages/plan/a/a");
  await ending;
  expect(pages.back).not.toHaveBeenCalled();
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
  const user = useUserStore();
  const chat = useChatStore();
  const signInAs = async (id: string) => {
    $http.mockResolvedValue({ code: 200, data: { id } });
    await user.setNewUserInfo();
  };
  await signInAs("7");
  user.SetOpenid("open-7");
  chat.setUnreadCount(3);
  storage.write("sendFailMsgList", [{ msg: "unsent" }]);
  storage.write("isOriginWeightSecond", true);

  user.OUT_LOGIN();
  await signInAs("7");
  expect(storage.read("sendFailMsgList")).toHaveLength(1);

  user.OUT_LOGIN();
  await signInAs("8");
  expect(storage.read("sendFailMsgList")).toBeUndefined();
  expect(storage.read("isOriginWeightSecond")).toBeUndefined();
  expect(user.openid).toBe("");
  expect(chat.unreadCount).toBe(0);
});
