import { showToast } from "./toast";

type Timer = ReturnType<typeof setTimeout>;

let throttleTimeout: Timer | undefined;
let debounceTimeout: Timer | undefined;

/**
 * Runs at once, then nothing else that is throttled anywhere in the app for `window` ms. A call
 * that comes too early shows `message`; null keeps it silent.
 */
export function throttle(run: () => void, message: string | null = "", window = 500) {
  if (throttleTimeout !== undefined) {
    if (message !== null) showToast(message || "操作过于频繁");
    return;
  }
  run();
  throttleTimeout = setTimeout(() => (throttleTimeout = undefined), window);
}

/** Runs after `delay` ms, unless another debounced call anywhere in the app comes first. */
export function debounce(run: () => void, delay = 500) {
  clearTimeout(debounceTimeout);
  debounceTimeout = setTimeout(run, delay);
}
