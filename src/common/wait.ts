export const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

const PATIENCE_MS = 8000;

/** Undefined where an answer takes longer than a user would wait. */
export const inTime = <Answer>(answer: Promise<Answer>): Promise<Answer | undefined> =>
  Promise.race([answer, wait(PATIENCE_MS).then(() => undefined)]);
