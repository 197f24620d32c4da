import { onHide, onShow, onUnload } from "@/platform/pages";
import { isSignedIn } from "@/settings/storage";
import { serverDay } from "./ults/formats";

const LOOK_MS = 1000;

/**
 * Midnight has passed: under the user's eyes, or since he last saw the calling page. A visitor has no
 * days, and would only be asked to sign in.
 */
export function onNewDay(begin: () => unknown) {
  let day = serverDay();
  let looking: ReturnType<typeof setInterval>;
  const stop = () => clearInterval(looking);

  function look() {
    if (!isSignedIn() || day === serverDay()) return;
    day = serverDay();
    begin();
  }
  onShow(() => {
    look();
    stop();
    looking = setInterval(look, LOOK_MS);
  });
  onHide(stop);
  onUnload(stop);
}
