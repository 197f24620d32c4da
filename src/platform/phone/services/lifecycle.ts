import type { Stop } from "./stop";

export interface LifecycleService {
  /** The app comes back to the foreground. Not called for the launch itself. */
  onShow(listener: () => void): Stop;
  onHide(listener: () => void): Stop;
}
