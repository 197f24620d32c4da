export interface Question<Choice extends string = string> {
  title: string;
  text?: string;
  /** An address of a picture. */
  picture?: string;
  input?: { label: string; value: string; mode: "tel" | "decimal" };
  /** The button of each choice; the first one leads on. */
  choices: Record<Choice, string>;
  /** A message at the top of the screen, under which the app stays usable. */
  isNotification?: boolean;
}

/** Asks the person at the screen. A signal that aborts takes the question away, unanswered. */
export async function ask<Choice extends string>(
  question: Question<Choice>,
  signal?: AbortSignal,
): Promise<{ choice: Choice; input: string }> {
  const { showSheet } = await import("./showSheet");
  return new Promise((resolve) => {
    if (signal?.aborted) return;
    const close = showSheet(question, (choice, input) => {
      close();
      resolve({ choice, input });
    });
    signal?.addEventListener("abort", close);
  });
}

/** A choice that is given already, or the person's. */
export const choose = async <Choice extends string>(
  given: Choice | undefined,
  question: Question<Choice>,
): Promise<Choice> => given ?? (await ask(question)).choice;
