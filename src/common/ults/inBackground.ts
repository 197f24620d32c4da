import { warn } from "@/platform/log";

/** For requests that nobody waits for: a failure is only logged. */
export function inBackground(request: Promise<unknown>) {
  request.catch((failure) => warn("In the background:", failure));
}
