const handlers: (() => boolean)[] = [];

/**
 * Lets what lies over the pages answer the phone's back key, the latest first. True: the key is
 * taken, and the page doesn't hear of it.
 */
export function onBackKey(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    const index = handlers.indexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
}

export const overlayTakesBackKey = (): boolean =>
  [...handlers].reverse().some((handler) => handler());
