import { onHide, onShow, onUnload } from "@/platform/pages";
import { formatTime } from "./ults/formats";

const LOOK_MS = 1000;

/** Midnight has passed: under the user's eyes, or since he last saw the calling page. */
export function onNewDay(begin: () => unknown) {
  let day = formatTime(true);
  let looking: ReturnType<typeof setInterval>;
  const stop = () => clearInterval(looking);

  function look() {
    if (day === formatTime(true)) return;
    day = formatTime(true);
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
