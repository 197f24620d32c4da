import { phone } from "@/platform/phone";
import { isServerThere } from "@/platform/serverCheck";
import { oneAtATime } from "./oneAtATime";
import { wait } from "./wait";

const RETRY_MS = 3000;

/**
 * Starts the app anew, at the page that `findPage` names then. Without a connection the app stays as it
 * is. Once that is back, it starts anew where the user is by then, unless he has begun to type.
 */
export const restartApp = oneAtATime(async (findPage?: () => string | undefined) => {
  if (await isServerThere()) {
    phone.runtime.restart(findPage?.());
    return;
  }
  let isInUse = false;
  const noteUse = () => (isInUse = true);
  document.addEventListener("input", noteUse, true);
  do await wait(RETRY_MS);
  while (!(await isServerThere()));
  document.removeEventListener("input", noteUse, true);
  if (!isInUse) location.reload();
});
