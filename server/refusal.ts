import type { FailureCode } from "@/api/endpoint";

export class Refusal extends Error {
  constructor(
    readonly code: FailureCode,
    readonly data: string,
  ) {
    super(data);
  }
}

/** To be thrown: the app shows the text to its user. */
export const refuse = (text: string, code: FailureCode = 501) => new Refusal(code, text);
