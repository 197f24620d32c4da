/*
 * Tables of push events with what answerPush and tappedPage should make of them, for payloads that
 * are objects, text, broken or absent.
 */
import { expect, test } from "vitest";
import { answerPush, tappedPage } from "./pushRules";

const payload = { title: "李沐然", content: "早餐很棒", url: "/pages/example/plan" };
const notification = { kind: "notification", payload: { ...payload, isLocal: true } };

// The columns after the label are platform, isBackend, isPush, event and answer. In the background
// on iOS, only a "receive" without `aps` becomes a notification. The litter is cut off before
// parsing; a lone "{" still can't be parsed and gives undefined, while a missing payload counts as
// an empty record.
test.each([
  ["foreground", "ios", false, true, { payload }, { kind: "banner", payload }],
  ["chat open", "android", false, false, { payload }, { kind: "checkSockets" }],
  ["background", "android", true, true, { payload }, notification],
  ["background", "ios", true, false, { type: "receive", payload }, notification],
  ["shown by the system", "ios", true, true, { type: "receive", aps: {}, payload }, undefined],
  ["the app's own echo", "ios", true, true, { type: "click", payload }, undefined],
  ["no phone", "desktop", false, true, { payload }, undefined],
  [
    "text with litter",
    "android",
    false,
    true,
    { payload: JSON.stringify(payload) + ",{{{{{{{{{{{{{{" },
    { kind: "banner", payload },
  ],
  ["unreadable text", "android", false, true, { payload: "{" }, undefined],
  ["nothing", "android", false, true, {}, { kind: "banner", payload: {} }],
])("a push: %s, %s", (_, platform, isBackend, isPush, event, answer) => {
  expect(answerPush(event, { platform, isBackend, isPush })).toEqual(answer);
});

const chat = { url: "/pages/chat/index/index?chatTableId=1" };
const home = { url: "/pages/example/index" };

// `component` counts only for an iOS click; with "receive" the same event falls back to `payload`.
// A missing url leads home, unreadable text nowhere.
test.each([
  ["android", { payload }, { url: payload.url }],
  ["android", { payload: chat }, { ...chat, mode: "redirect" }],
  ["ios", { type: "click", payload: JSON.stringify(payload) }, { url: payload.url }],
  ["ios", { type: "click", component: chat, payload }, { ...chat, mode: "redirect" }],
  ["ios", { type: "receive", component: chat, payload }, { url: payload.url }],
  ["android", { payload: { title: "" } }, home],
  ["android", {}, home],
  ["ios", { type: "click", payload: "{" }, undefined],
])("a tap on %s: %j", (platform, event, page) => {
  expect(tappedPage(event, platform)).toEqual(page);
});
