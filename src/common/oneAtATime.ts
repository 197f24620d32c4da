/** Ignores calls while the last one is under way: the keyboard sends forms through any mask. */
export function oneAtATime<Input extends unknown[]>(
  act: (...input: Input) => Promise<void>,
): (...input: Input) => Promise<void> {
  let isActing = false;
  return async (...input) => {
    if (isActing) return;
    isActing = true;
    try {
      await act(...input);
    } finally {
      isActing = false;
    }
  };
}
