import type { FailureCode } from "@/api/endpoint";

/** The text for the user, alone or in a record with more. */
type Reason = string | { message: string; noFilled?: unknown };

export class Refusal extends Error {
  constructor(
    readonly code: FailureCode,
    readonly data: Reason,
  ) {
    super(typeof data === "string" ? data : data.message);
  }
}

/** To be thrown: the app shows the text to its user. */
export const refuse = (reason: Reason, code: FailureCode = 501) => new Refusal(code, reason);
