/*
 * Drives the watcher of followNotices through the chat store, with the API and the overlays
 * mocked, and checks what is posted. The watcher is synchronous, so expectations can follow a
 * store change without waiting.
 */
import { createPinia, setActivePinia } from "pinia";
import { expect, test, vi } from "vitest";
import { useChatStore, useUserStore } from "@/store";
import type { CommonMsg } from "@/types/commonMsg";
import { followNotices } from "./notices";

/**
 * Vitest moves vi.mock above the imports, so what the factories use has to be hoisted as well.
 */
const { $http, showModal } = vi.hoisted(() => ({
  $http: vi.fn(async () => ({ code: 200, data: null })),
  showModal: vi.fn(async () => true),
}));
vi.mock("@/api", () => ({
  $http,
  unprompted: (endpoint: unknown) => endpoint,
  silent: (endpoint: unknown) => endpoint,
  $baseUrl: { messageInform_chatLogReceive_receive: "receive" },
}));
vi.mock("@/platform/overlays", () => ({ showModal }));
vi.mock("@/platform/pages", () => ({ relaunch: vi.fn() }));

const notice = { id: "1", typeName: "输入状态", typeEnglish: "typing", userId: "7" };
const typing: CommonMsg = { ...notice, type: 22, json: { inputStatus: 1, chatTableId: "9" } };
const elsewhere: CommonMsg = { ...notice, type: 19 };

test("each notice is reported while the server wants it, a forced sign-out after it took place", () => {
  setActivePinia(createPinia());
  const chat = useChatStore();
  const signOut = vi.spyOn(useUserStore(), "OUT_LOGIN").mockReturnValue();
  followNotices();
  chat.setCommonMsg(typing);
  expect($http).not.toHaveBeenCalled();

  chat.setChatLogReceiveSwitch(true);
  // A copy, since setting the same object again would not trigger the watcher.
  chat.setCommonMsg({ ...typing });
  expect($http).toHaveBeenLastCalledWith("receive", {
    chatLogId: null,
    chatTableId: "9",
    msg: "输入状态",
    dataInJSON: JSON.stringify(typing),
    userId: "7",
    userNickName: null,
  });

  // Checked inside the request itself: by the time the receipt is sent, OUT_LOGIN must have been
  // called.
  $http.mockImplementationOnce(async () => {
    expect(signOut).toHaveBeenCalledOnce();
    return { code: 200, data: null };
  });
  chat.setCommonMsg(elsewhere);
  // This notice has no json part, so its receipt names no chat.
  expect($http).toHaveBeenLastCalledWith("receive", expect.objectContaining({ chatTableId: "" }));
  expect(showModal).toHaveBeenCalledOnce();
});
