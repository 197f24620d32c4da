import type { CommonMsg } from "@/types/commonMsg";

/** The conversation that a notice is about; empty where it names none. */
export function noticeChat({ json }: CommonMsg): string {
  const id = json && "chatTableId" in json && json.chatTableId;
  return typeof id === "string" ? id : "";
}
