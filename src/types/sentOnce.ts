import type { PayByMoneyRequest } from "./checkout";

/** What the app must not send twice, by the name under which the phone remembers it. */
export interface SentOnce {
  order: PayByMoneyRequest;
  withdrawal: { withdrawalAmount: string; note: string };
}

export interface Sent<Name extends keyof SentOnce> {
  form: SentOnce[Name];
  /** The server's time when it was first sent. */
  since: string;
}

export type Unanswered = { [Name in keyof SentOnce]?: Sent<Name> };
