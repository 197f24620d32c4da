import { restartApp } from "@/common/restartApp";
import { $utils } from "@/common/ults";
import { screenSize } from "@/platform/layout";
import { phone } from "@/platform/phone";
import { isSignedIn, storage } from "@/settings/storage";
import { readScreen, useChatStore, useSystemStore, useUserStore } from "@/store";
import { afterBackground } from "./backgroundRule";
import { followNotices, getChatLogReceiveSwitch } from "./notices";
import { clearBadge, pushAddEventListener } from "./push";
import { followSharedCards } from "./sharedCards";
import { checkArguments, installShortcuts, jumpMainActivity } from "./shortcuts";
import { forgetTapped, tappedUrl } from "./tappedPage";

/**
 * What the app does when it starts, comes to the front and leaves it. Called before the pages are
 * drawn, so that the app hears of each turn before they do.
 */
export function startLifecycle() {
  followNotices();
  followSharedCards();
  dropSpoiltToken();
  onLaunch();
  restoreSignIn();
  $utils.reloadWebSocket();
  onForeground();
  phone.lifecycle.onShow(onReturn);
  window.addEventListener("storage", followOtherTabs);
  window.addEventListener("resize", onResize);
  phone.lifecycle.onHide(onHide);
}

function onLaunch() {
  $utils.setOnlinePushStatus(true);
  clearBadge();
  pushAddEventListener();
  void registerPhone();
  if (phone.system.info().platform === "android") {
    installShortcuts();
  } else {
    void checkArguments();
    phone.runtime.onNewIntent(checkArguments);
  }
  if (isSignedIn()) void useUserStore().setNewUserInfo();
  void followNetwork();
}

async function registerPhone() {
  const clientId = await phone.push.clientId();
  useSystemStore().SET_CLIENT_ID(clientId);
  const { checkUpdate } = await import("@/features/updates/checkupdate");
  await checkUpdate(clientId);
}

async function followNetwork() {
  const system = useSystemStore();
  phone.network.onChange((status) => {
    system.setNetWorkStatus(status);
    if (!status.isConnected || !isSignedIn()) return;
    // What was lost with the line: the user's record, and whether he reads in the chat.
    void useUserStore().known();
    $utils.setOnlinePushStatus(useChatStore().isPush);
  });
  system.setNetWorkStatus(await phone.network.status());
  $utils.setOnlinePushStatus(true);
}

/** No request can carry it, nor the one that would end the sign-in. */
function dropSpoiltToken() {
  const isSound = /^[\x21-\x7e]*$/.test(storage.read("token") ?? "");
  if (!isSound) storage.remove("token");
}

function followOtherTabs() {
  const user = useUserStore();
  const token = storage.read("token");
  if (token && token !== user.token) void user.followSignIn(token);
}

function restoreSignIn() {
  const user = useUserStore();
  const token = storage.read("token");
  if (!token) return;
  user.SET_TOKEN(token);
  const userInfo = storage.read("userInfo");
  if (userInfo) user.USER_INFO(userInfo);
}

function onReturn() {
  followOtherTabs();
  const { lastBackendTime } = useSystemStore();
  const { sockets, isRestart } = afterBackground({
    away: lastBackendTime === null ? 0 : Date.now() - lastBackendTime,
    platform: phone.system.info().platform,
    isSignedIn: isSignedIn(),
  });
  if (sockets === "rebuild") $utils.reloadWebSocket();
  if (sockets === "check") void $utils.checkWsConnectStatus();
  onForeground();
  if (isRestart) void restartApp(tappedUrl);
}

function onForeground() {
  const system = useSystemStore();
  void jumpMainActivity();
  useChatStore().refreshUnreadCount();
  system.setIsBackend(false);
  system.setLastBackendTime(null);
  clearBadge();
  void getChatLogReceiveSwitch();
  setAppInfo();
}

function onHide() {
  const system = useSystemStore();
  system.setIsBackend(true);
  system.setLastBackendTime(Date.now());
  forgetTapped();
}

/** For a split screen, or a phone that was turned. A keyboard takes its room from the page alone. */
function onResize() {
  const { screenWidth, screenHeight } = useSystemStore().SystemInfo;
  const { width, height } = screenSize();
  const isTyping = document.activeElement?.matches("input, textarea");
  if (!isTyping || width !== screenWidth || height > screenHeight) setAppInfo();
}

/** The screen can have changed meanwhile. */
function setAppInfo() {
  const system = useSystemStore();
  const { SystemInfo, statusBar, customBar } = readScreen();
  system.SET_STATUS_BAR(statusBar);
  system.SET_CUSTOM_BAR(customBar);
  system.SET_SYSTEM_INFO(SystemInfo);
}
