import { rpx } from "@/platform/layout";
import type { SystemInfo } from "@/platform/phone";

type Screen = Pick<SystemInfo, "screenHeight" | "statusBarHeight" | "safeAreaInsets">;

/** What is left of the screen between the page's own bar and the tab bar, in px. */
export const heightOverTabs = ({ screenHeight, statusBarHeight, safeAreaInsets }: Screen) =>
  screenHeight - statusBarHeight - 50 - rpx(109) - safeAreaInsets.bottom;

/** What is left under the page's own bar, in px. */
export const heightToFoot = ({ screenHeight, statusBarHeight, safeAreaInsets }: Screen) =>
  screenHeight - statusBarHeight - rpx(96) - (safeAreaInsets.bottom || rpx(20));
