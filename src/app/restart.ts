import { oneAtATime } from "@/common/oneAtATime";
import { $utils } from "@/common/ults";
import type { OpenMode, Route } from "@/common/ults/routing";
import { wait } from "@/common/wait";
import { currentUrl } from "@/platform/pages";
import { phone } from "@/platform/phone";
import { isServerThere } from "@/platform/serverCheck";

const RETRY_MS = 3000;

/** The page that a notification or shortcut has opened since the app came to the front. */
let tapped: string | undefined;

export function openTapped(page: Route, mode?: OpenMode) {
  if ($utils.uniRouter(page, mode)) tapped = currentUrl();
}
export function forgetTapped() {
  tapped = undefined;
}

/**
 * Starts the app anew, and opens what was tapped meanwhile. Without a connection the app stays as it
 * is; it also stays for whoever has begun to type by the time when the connection is back.
 */
export const restart = oneAtATime(async () => {
  let isInUse = false;
  const noteUse = () => (isInUse = true);
  document.addEventListener("input", noteUse, true);
  while (!(await isServerThere())) await wait(RETRY_MS);
  document.removeEventListener("input", noteUse, true);
  if (!isInUse) phone.runtime.restart(tapped);
});
