const LIMIT_MS = 5000;

let isAnswering: Promise<boolean> | undefined;

/**
 * Starts the worker that answers for local files. False where the browser has none to offer, or
 * can't fetch it now.
 */
export function startFileWorker(): Promise<boolean> {
  isAnswering ??= takeControl().catch(() => {
    isAnswering = undefined;
    return false;
  });
  return isAnswering;
}

async function takeControl(): Promise<boolean> {
  const workers = navigator.serviceWorker;
  await workers.register("/phoneFiles.js");
  const { active } = await workers.ready;
  if (workers.controller) return true;
  // A first visit, or a reload past the cache: the page has to be taken over while it is open.
  return new Promise((resolve, reject) => {
    workers.addEventListener("controllerchange", () => resolve(true), { once: true });
    setTimeout(reject, LIMIT_MS);
    active?.postMessage("take over");
  });
}
