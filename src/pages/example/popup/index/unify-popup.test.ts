/*
 * Runs the notice queue against a faked server, with fake timers and a fresh store for each test.
 * The visit helper answers the fetch with the given notices, mounts the queue and lets half a
 * second pass, then returns helpers to tap buttons and read the card. Since the calls made up to
 * then are cleared, the tests see just the requests that their taps cause.
 */
import { mount } from "@vue/test-utils";
import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import { storage } from "@/settings/storage";
import { usePlanStore } from "@/store";
import type { UserPopup, UserPopupType } from "@/types/userPopup";
import UnifyPopup from "./unify-popup.vue";

/**
 * Hoisted together with the mocks below, whose factories would otherwise use these names before
 * they are set.
 */
const { $http, showToast } = vi.hoisted(() => ({ $http: vi.fn(), showToast: vi.fn() }));
vi.mock("@/api", () => ({
  $http,
  $baseUrl: { getUserPopup: "list", finishPopup: "finish", toggleRetract: "toggle" },
  messageOf: String,
  reportLacks: (act: () => unknown) => act(),
}));
vi.mock("@/common/ults", () => ({ $utils: { showToast } }));
vi.mock("@/platform/pages", () => ({ navigate: vi.fn(), onShow: vi.fn(), usePage: () => ({}) }));
vi.mock("@/platform/phone", () => ({ phone: { system: { info: () => ({ platform: "ios" }) } } }));

const notice = (id: string, type: UserPopupType, change: Partial<UserPopup> = {}): UserPopup => ({
  id,
  type,
  content: "",
  isRetract: false,
  canClose: true,
  canRetract: true,
  ...change,
});

/**
 * The 200 answer stays in force after mockClear, which forgets calls but keeps the behaviour, so
 * later taps succeed unless a test sets another answer.
 */
async function visit(notices: UserPopup[]) {
  $http.mockResolvedValue({ code: 200, data: notices });
  const queue = mount(UnifyPopup, {
    props: { userInfo: { isNeedConfirmDietitian: true } },
  });
  await vi.advanceTimersByTimeAsync(500);
  $http.mockClear();
  const tap = async (name: string) => {
    // Finds a button by its label or, like the bubble, by its class.
    await queue.get(`[aria-label="${name}"], .${name}`).trigger("click");
    await vi.advanceTimersByTimeAsync(0);
  };
  return { queue, tap, card: () => queue.find("[role=dialog]").text() };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.resetAllMocks();
  setActivePinia(createPinia());
  storage.write("token", "T1");
});

test("each notice shows what it carries itself", async () => {
  const { tap, card } = await visit([
    notice("1", "Renew", { content: '{"value1":"200"}' }),
    notice("2", "Renew", { content: "{" }),
    notice("3", "ServiceReplyPopup"),
  ]);
  expect(card()).toContain("您有一张200元续费券");
  await tap("关闭");
  expect(card()).toContain("您有一张元续费券");
  await tap("关闭");
  expect(card()).toContain("您的建议我们十分重视");
  // Two calls for three notices, as the third is still open.
  expect($http.mock.calls).toEqual([
    ["finish", { id: "1" }],
    ["finish", { id: "2" }],
  ]);
});

// The first notice has no entry among the bodies, so the second stays hidden although it could be
// drawn.
test("a notice without a body holds up those behind it, but not the bubble", async () => {
  const { queue, tap, card } = await visit([
    notice("1", "GuardCard"),
    notice("2", "Girth"),
    notice("3", "Satisfaction", { isRetract: true }),
  ]);
  expect(queue.find("[role=dialog]").exists()).toBe(false);
  expect(usePlanStore().isFinishGuide).toBe(false);

  await tap("bubble");
  expect(card()).toContain("用户满意度调查");
  // From here on the server refuses. The bubble's toggle went through before; putting the notice
  // aside again fails, which shows a toast, yet the card goes away.
  $http.mockResolvedValue({ code: 501, data: "忙" });
  await tap("收起");
  expect(showToast).toHaveBeenCalledExactlyOnceWith("发送错误:忙");
  expect($http.mock.calls).toEqual([
    ["toggle", { id: "3" }],
    ["toggle", { id: "3" }],
  ]);
  expect(queue.find("[role=dialog]").exists()).toBe(false);
});

test.each([
  ["is signed out", "", 4],
  ["must still choose a dietitian", "T1", 2],
] as const)("no notices are fetched for a user who %s", async (_, token, userType) => {
  // Overwrites the token from beforeEach, so the first case starts signed out.
  storage.write("token", token);
  mount(UnifyPopup, { props: { userInfo: { isNeedConfirmDietitian: true, userType } } });
  await vi.advanceTimersByTimeAsync(500);
  expect($http).not.toHaveBeenCalled();
});
