import type { PushEvent } from "@/platform/phone";
import type { OpenMode } from "@/common/ults/routing";
import type { PushPayload } from "@/types/push";

/** The push service leaves this behind some texts. */
const LITTER = `,${"{".repeat(14)}`;

const isRecord = (value: unknown): value is PushPayload =>
  typeof value === "object" && value !== null;

/** What a push carries; undefined when its text can't be read. */
function readPayload(payload: unknown): PushPayload | undefined {
  try {
    const value = typeof payload === "string" ? JSON.parse(payload.replace(LITTER, "")) : payload;
    return isRecord(value) ? value : {};
  } catch {
    return undefined;
  }
}

interface AppState {
  platform: string;
  isBackend: boolean;
  /** False while the chat is open, which shows its messages itself. */
  isPush: boolean;
}

export type PushAnswer =
  { kind: "notification" | "banner"; payload: PushPayload } | { kind: "checkSockets" };

/** What becomes of a push that has arrived; undefined: nothing. */
export function answerPush(
  event: PushEvent,
  { platform, isBackend, isPush }: AppState,
): PushAnswer | undefined {
  const payload = readPayload(event.payload);
  if (!payload || (platform !== "ios" && platform !== "android")) return undefined;
  if (!isBackend) return isPush ? { kind: "banner", payload } : { kind: "checkSockets" };
  // iOS has shown what carries `aps`, and hands the app its own notifications back.
  const isShown = platform === "ios" && (event.aps !== undefined || event.type !== "receive");
  return isShown ? undefined : { kind: "notification", payload: { ...payload, isLocal: true } };
}

/** Where a tap on a notification leads; undefined: nowhere. */
export function tappedPage(
  { type, component, payload }: PushEvent,
  platform: string,
): { url: string; mode?: OpenMode } | undefined {
  const isCarried = platform === "ios" && type === "click" && Boolean(component);
  const record = readPayload(isCarried ? component : payload);
  if (!record) return undefined;
  const url = record.url || "/pages/example/index";
  return url.startsWith("/pages/chat/index/index") ? { url, mode: "redirect" } : { url };
}
