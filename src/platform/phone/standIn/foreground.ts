import { createEventBus } from "../../events";
import type { LifecycleService } from "../phone";

/** Whether the app is in sight: the browser tells, and the steering can send it away. */
export function standInForeground(browser: LifecycleService) {
  const events = createEventBus<{ show: void; hide: void }>();
  let isAway = false;

  const service: LifecycleService = {
    onShow: (listener) => both(browser.onShow(listener), events.on("show", listener)),
    onHide: (listener) => both(browser.onHide(listener), events.on("hide", listener)),
  };
  return {
    service,
    hide() {
      if (isAway) return;
      isAway = true;
      events.emit("hide", undefined);
    },
    show() {
      if (!isAway) return;
      isAway = false;
      events.emit("show", undefined);
    },
  };
}

const both =
  (...stops: (() => void)[]) =>
  () =>
    stops.forEach((stop) => stop());
