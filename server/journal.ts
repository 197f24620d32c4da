import { shared } from "./records";

/** What happened here and shows in no page: for tests to read, and for a curious eye. */
export interface JournalEntry {
  kind: "behaviour" | "consult" | "download" | "payment" | "receipt" | "share" | "sms";
  userId?: string;
  [detail: string]: unknown;
}

export const journal = shared<JournalEntry[]>(() => []);
