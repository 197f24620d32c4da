import { onScopeDispose } from "vue";

/**
 * For what must not outlive its page: a camera, a recorder, a player, a timer. Called in the
 * setup, it gives a function that takes the end of each thing when that is opened, and returns it
 * for ending the thing earlier. What opens only after the page has closed ends at once.
 *
 *     const untilClosed = useClosing();
 *     const stop = untilClosed(recorder.start());
 */
export function useClosing(): (end: () => void) => () => void {
  const ends = new Set<() => void>();
  let isClosed = false;
  onScopeDispose(() => {
    isClosed = true;
    for (const end of ends) end();
  });

  return (end) => {
    const endOnce = () => {
      if (ends.delete(endOnce)) end();
    };
    ends.add(endOnce);
    if (isClosed) endOnce();
    return endOnce;
  };
}
