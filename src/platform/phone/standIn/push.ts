/*
 * Brings push events to the app from the server's socket, from callers of the returned `receive`
 * and `tap`, and from notifications the app shows itself. All end on one event bus, in the form
 * the current platform uses. Listening starts on creation and resumes after each close.
 */
import { createEventBus } from "../../events";
import type { NetworkService, PushEvent, PushService } from "../phone";
import { ask, type Question } from "./ask";
import { serverLines } from "./serverLines";
import type { OpenSettings } from "./settings";

const CLIENT_KEY = "standInPushClient";
const RETRY_MS = 3000;

export function standInPush(
  settings: OpenSettings,
  network: NetworkService,
  bringToFront: () => void,
) {
  const events = createEventBus<{ receive: PushEvent; click: PushEvent }>();
  const isIos = () => settings.current.platform === "ios";
  let shown = new AbortController();

  // Kept in local storage, so the server can address the same client after a reload.
  const clientId = localStorage.getItem(CLIENT_KEY) ?? Math.random().toString(36).slice(2);
  localStorage.setItem(CLIENT_KEY, clientId);

  function receive(event: PushEvent) {
    // The spread comes last, so a `type` that the event already carries wins.
    events.emit("receive", isIos() ? { type: "receive", ...event } : event);
  }

  function tap(event: PushEvent) {
    bringToFront();
    events.emit("click", event);
  }

  function listenToServer() {
    // Replaces only the leading "http", so "https" becomes "wss".
    const host = location.origin.replace(/^http/, "ws");
    const socket = network.openSocket(`${host}${serverLines.push}?clientId=${clientId}`);
    socket.onmessage = ({ data }) => receive(JSON.parse(data));
    // Also runs when offline mode closes the socket, so attempts go on every few seconds until one
    // holds.
    socket.onclose = () => setTimeout(listenToServer, RETRY_MS);
  }
  listenToServer();

  const service: PushService = {
    clientId: async () => clientId,
    setAutoNotification() {},
    onReceive: (listener) => events.on("receive", listener),
    onClick: (listener) => events.on("click", listener),
    async notify({ title, content, payload, cover }) {
      // Must come before the new controller replaces the old one, the only handle on the earlier
      // notification.
      if (cover) shown.abort();
      shown = new AbortController();
      const question: Question<"open" | "ignore"> = {
        title,
        text: content,
        choices: { open: "打开", ignore: "忽略" },
        isNotification: true,
      };
      const choice =
        settings.current.answers.notification ?? (await ask(question, shown.signal)).choice;
      if (choice === "open") {
        // iOS gets the payload as text. Elsewhere it is parsed, so it must be valid JSON there.
        tap(isIos() ? { type: "click", payload } : { payload: JSON.parse(payload) });
      }
    },
    setVendorBadge() {},
  };
  return { service, receive, tap };
}
