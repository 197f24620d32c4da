const DOUBLE_TAP_MS = 600;

/** Begins as pictures open: the second tap of a double tap that opened them may not close them. */
export function pastDoubleTap(): () => boolean {
  const openedAt = performance.now();
  return () => performance.now() - openedAt > DOUBLE_TAP_MS;
}
