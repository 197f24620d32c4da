/** Ignores calls while the last one is under way: the keyboard sends forms through any mask. */
export function oneAtATime(act: () => Promise<void>): () => Promise<void> {
  let isActing = false;
  return async () => {
    if (isActing) return;
    isActing = true;
    try {
      await act();
    } finally {
      isActing = false;
    }
  };
}
