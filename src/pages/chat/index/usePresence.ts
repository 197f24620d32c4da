import { watch } from "vue";
import { $utils } from "@/common/ults";
import { hideCustomMsgs } from "@/features/notices/showCustomMsg";
import { isOnTop, onHide, onLoad, onShow, onUnload, usePage } from "@/platform/pages";
import { useChatStore, useSystemStore } from "@/store";

const CHECK_MS = 60_000;
/** Below 0, the badges elsewhere show nothing and count the next message from 0. */
const ALL_SEEN = -10_000;

const route = "pages/chat/index/index";

/** Who reads in the room needs no badge, banner or push, but a line that holds. */
export function usePresence() {
  const chat = useChatStore();
  const system = useSystemStore();
  const page = usePage();
  let rmdId: string | undefined;

  const checkLine = () => void $utils.checkWsConnectStatus().catch(() => {});
  function stopChecking() {
    if (chat.checkWsConnectStatusInterval) clearInterval(chat.checkWsConnectStatusInterval);
    chat.setCheckWsConnectStatusInterval(null);
  }

  // The sockets don't come back by themselves, and the server can take a dead one for alive.
  watch(
    () => system.netWorkStatus.isConnected,
    (isConnected) => isConnected && isOnTop(page) && $utils.reloadWebSocket(),
  );

  onLoad((query) => (rmdId = query.rmdId));
  onShow(() => {
    checkLine();
    chat.setUnreadCount(ALL_SEEN);
    $utils.setOnlinePushStatus(false);
    hideCustomMsgs();
    stopChecking();
    chat.setCheckWsConnectStatusInterval(setInterval(checkLine, CHECK_MS));
    $utils.bdLog({
      regionList: ["all"],
      regionNameList: ["全部粗略轨迹"],
      requestWay: 0,
      objectId: route,
      objectType: "page",
      objectName: "聊天",
      recommendId: rmdId ?? null,
      type: "View",
      typeName: "进入",
      typeText: "",
      pageName: "聊天界面",
      path: route,
      purePath: route,
    });
  });
  /** The badges have counted what came meanwhile, though it was read here. */
  function leave() {
    $utils.setOnlinePushStatus(true);
    chat.setUnreadCount(ALL_SEEN);
    chat.setChatUIHideTime(Date.now());
  }
  onHide(leave);
  onUnload(() => {
    leave();
    stopChecking();
  });
}
