/*
 * Presents the browser as the chosen phone: the browser's details are spread first, so that the
 * platform, system and model set after them win.
 */
import type { SystemService } from "../phone";
import type { OpenSettings } from "./settings";

export const standInSystem = (settings: OpenSettings, browser: SystemService): SystemService => ({
  info() {
    const { platform, system } = settings.current;
    const isIos = platform === "ios";
    return {
      ...browser.info(),
      platform,
      system: system ?? (isIos ? "iOS 18.5" : "Android 14"),
      model: isIos ? "iPhone" : "Android",
      uniPlatform: "app",
    };
  },
});
