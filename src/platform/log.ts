/* eslint-disable no-console -- the one place that writes to the console */

/** Never hand these a token, a password or an address that carries one. */
export const log = (...words: unknown[]) => console.log(...words);
export const warn = (...words: unknown[]) => console.warn(...words);
