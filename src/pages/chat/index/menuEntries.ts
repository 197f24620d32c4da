import { timeBetween } from "@/api/serverClock";
import type { SignName } from "@/components/sys-icon/signNames";
import type { ShownMessage } from "@/types/chat";

const entries = {
  copy: { icon: "copy", name: "复制" },
  withdraw: { icon: "undo-2", name: "撤回" },
  quote: { icon: "quote", name: "引用" },
  resend: { icon: "refresh-cw", name: "重发" },
  remove: { icon: "trash-2", name: "删除" },
} as const satisfies Record<string, { icon: SignName; name: string }>;

export type MenuAction = keyof typeof entries;
export interface MenuEntry {
  action: MenuAction;
  icon: SignName;
  name: string;
}

const MINUTES_TO_WITHDRAW = 2;

function isOffered(action: MenuAction, message: ShownMessage, now: string): boolean {
  const { type, isOneself, loadStatus, createTime } = message;
  const isFailed = loadStatus === "fail";
  const isSent = !isFailed && loadStatus !== "loading";
  const isRecent = isOneself && timeBetween(createTime, now, "minute") <= MINUTES_TO_WITHDRAW;
  switch (action) {
    case "copy":
      return type === "text";
    case "withdraw":
      return isSent && isRecent;
    case "quote":
      return isSent;
    case "resend":
      return isFailed;
    case "remove":
      return isFailed || (isSent && !isRecent);
  }
}

/** What a long press offers for a message, by the clock that has dated it. */
export const menuFor = (message: ShownMessage, now: string): MenuEntry[] =>
  (Object.keys(entries) as MenuAction[])
    .filter((action) => isOffered(action, message, now))
    .map((action) => ({ action, ...entries[action] }));
