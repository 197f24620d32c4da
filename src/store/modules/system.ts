import { defineStore } from "pinia";
import type { Query } from "@/platform/pages";
import { phone, type NetworkStatus, type SystemInfo } from "@/platform/phone";

export interface SystemRecord extends SystemInfo {
  /** 0 Android, 1 iOS. */
  pushIdSystemType: 0 | 1 | null;
}

interface SystemState {
  SystemInfo: SystemRecord;
  /** Height in px. */
  statusBar: number;
  /** Where a title bar that a page draws itself ends, in px. */
  customBar: number;
  /** Id of this phone at the push service. */
  clientid: string;
  isBackend: boolean;
  /** When the app went to the background; null in the foreground. */
  lastBackendTime: number | null;
  isShowKxTabBar: boolean;
  /** Query of a tab page that a share link opened. */
  saveOptions: Query | null;
  netWorkStatus: NetworkStatus;
}

const TITLE_BAR = 45;

export function readScreen(): Pick<SystemState, "SystemInfo" | "statusBar" | "customBar"> {
  const info = phone.system.info();
  const platforms: Record<string, 0 | 1> = { android: 0, ios: 1 };
  return {
    SystemInfo: { ...info, pushIdSystemType: platforms[info.platform.toLowerCase()] ?? null },
    statusBar: info.statusBarHeight,
    customBar: info.statusBarHeight + TITLE_BAR,
  };
}

export const useSystemStore = defineStore("system", {
  state: (): SystemState => ({
    ...readScreen(),
    clientid: "",
    isBackend: false,
    lastBackendTime: null,
    isShowKxTabBar: true,
    saveOptions: null,
    netWorkStatus: { isConnected: true, networkType: "unknown" },
  }),
  actions: {
    SET_SYSTEM_INFO(info: SystemRecord) {
      this.SystemInfo = info;
    },
    SET_STATUS_BAR(height: number) {
      this.statusBar = height;
    },
    SET_CUSTOM_BAR(height: number) {
      this.customBar = height;
    },
    SET_CLIENT_ID(id: string) {
      this.clientid = id;
    },
    setIsBackend(isBackend: boolean) {
      this.isBackend = isBackend;
    },
    setLastBackendTime(time: number | null) {
      this.lastBackendTime = time;
    },
    setIsShowKxTabBar(isShown: boolean) {
      this.isShowKxTabBar = isShown;
    },
    SetSaveOptions(options: Query | null) {
      this.saveOptions = options;
    },
    setNetWorkStatus(status: NetworkStatus) {
      this.netWorkStatus = status;
    },
  },
});
