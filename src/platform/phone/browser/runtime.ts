import { PhoneFailure, type RuntimeService } from "../phone";

/** Addresses that leave the app. Any other kind could run as part of it. */
const outside = ["http:", "https:", "itms-apps:", "itms-appss:", "market:"];

/** What came with the start waits here until the app has used it, also over a reload. */
const extraKey = (name: string) => `intent-${name}`;

/** A shortcut of the home screen brings its page in the address, where each reload would find it. */
function takeFromAddress(name: string) {
  const address = new URL(location.href);
  const extra = address.searchParams.get(name);
  if (extra === null) return;
  sessionStorage.setItem(extraKey(name), extra);
  address.searchParams.delete(name);
  history.replaceState(history.state, "", address);
}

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
  intentExtra(name) {
    takeFromAddress(name);
    return sessionStorage.getItem(extraKey(name));
  },
  removeIntentExtra: (name) => sessionStorage.removeItem(extraKey(name)),
  installShortcuts() {}, // the app's manifest has them
  installPackage: () => Promise.reject(new PhoneFailure("此设备不支持安装升级包")),
});
