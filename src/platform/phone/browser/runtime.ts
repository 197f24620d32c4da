import { PhoneFailure, type RuntimeService } from "../phone";

/** Addresses that leave the app. Any other kind could run as part of it. */
const outside = ["http:", "https:", "itms-apps:", "itms-appss:", "market:"];

export const browserRuntime = (version: string): RuntimeService => ({
  version: () => version,
  restart(url) {
    // The app forgets its pages, but not its place in the browser's history.
    const address = location.pathname + location.search + (url ? `#${url}` : "");
    history.replaceState({ ...history.state, stack: [] }, "", address);
    location.reload();
  },
  openOutside(url) {
    const { href, protocol } = new URL(url, location.href);
    if (outside.includes(protocol)) window.open(href, "_blank", "noopener");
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
