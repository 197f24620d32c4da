import { PhoneFailure, type RuntimeService } from "../phone";

/** Addresses that leave the app. Any other kind could run as part of it. */
const outside = /^(https?|itms-apps|itms-appss|market):/i;

export const browserRuntime = (version: string): RuntimeService => ({
  version: () => version,
  restart: () => location.replace(location.pathname + location.search),
  openOutside(url) {
    if (outside.test(url)) window.open(url, "_blank", "noopener");
  },
  setBadge(count) {
    // Only an app on the home screen has one.
    navigator.setAppBadge?.(count).catch(() => {});
  },
  launcher: () => "",
  launchArguments: () => "",
  onNewIntent: () => () => {},
  intentExtra: () => null,
  removeIntentExtra() {},
  installShortcuts() {},
  installPackage: () => Promise.reject(new PhoneFailure("此设备不支持安装升级包")),
});
