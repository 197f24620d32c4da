import { defineStore } from "pinia";
import { envConfig } from "@/settings/envConfig";
import type { ChatItem, ShownMessage } from "@/types/chat";
import type { CommonMsg } from "@/types/commonMsg";
import { paced, SocketClient } from "@/webSocket/gpWebSocket";
import { useUserStore } from "./user";

/** 0 chat messages, 1 notices. */
export type SocketType = 0 | 1;

export interface ChatItemReplacement {
  /** Marks the message that the list holds. */
  chatItemMark: string;
  chatItem: ShownMessage;
  isRemove: boolean;
}

/** The in-page notice. */
export interface CustomMsg {
  show: boolean;
  title: string;
  content: string;
  /** Milliseconds. */
  duration: number;
  url?: string;
  icon?: string;
}

interface ChatState {
  /** Address of the voice message that plays. */
  audioUrl: string;
  /** The latest message, one at a time. */
  chatMsg: ChatItem | null;
  /** The latest notice. */
  commonMsg: CommonMsg | null;
  /** A push that arrives in the foreground shows the banner. */
  isPush: boolean;
  quickClockInShowStatus: number;
  unreadCount: number;
  /** A change asks for the unread count anew. */
  refreshUnreadCountTime: number | null;
  /** A change says that messages may have been missed. */
  refreshChatLogListTime: number | null;
  /** Tells the chat list to replace, or to remove, a message that it showed before it was sent. */
  replaceChatItemParams: ChatItemReplacement | null;
  customMsgWeApp: CustomMsg | null;
  /** When the chat page was last left. */
  chatUIHideTime: number | null;
  /** The chat page's repeated check that the server sees the sockets. */
  checkWsConnectStatusInterval: ReturnType<typeof setInterval> | null;
  /** Every notice is reported back to the server. */
  chatLogReceiveSwitch: boolean;
}

type SocketChoice = { type?: SocketType };

/** Made when first asked for, then kept and connected anew in place. */
const $Socket: Partial<Record<SocketType, SocketClient<ChatItem> | SocketClient<CommonMsg>>> = {};

function createClient(type: SocketType) {
  const token = () => useUserStore().token;
  return type === 0
    ? new SocketClient<ChatItem>({
        base: envConfig.socketUrl(),
        token,
        receive: paced((message) => useChatStore().setChatMsg(message)),
        opened: () => useChatStore().refreshChatLogList(),
      })
    : new SocketClient<CommonMsg>({
        base: envConfig.socketUrlComm(),
        token,
        receive: (message) => useChatStore().setCommonMsg(message),
      });
}

export const useChatStore = defineStore("chat", {
  state: (): ChatState => ({
    audioUrl: "",
    chatMsg: null,
    commonMsg: null,
    isPush: true,
    quickClockInShowStatus: 0,
    unreadCount: 0,
    refreshUnreadCountTime: null,
    refreshChatLogListTime: null,
    replaceChatItemParams: null,
    customMsgWeApp: { show: false, title: "", content: "", duration: 3000 },
    chatUIHideTime: null,
    checkWsConnectStatusInterval: null,
    chatLogReceiveSwitch: false,
  }),
  actions: {
    setAudioUrl(url: string) {
      this.audioUrl = url;
    },
    setChatMsg(message: ChatItem) {
      this.chatMsg = message;
    },
    setCommonMsg(message: CommonMsg) {
      this.commonMsg = message;
    },
    setIsPush(isPush: boolean) {
      this.isPush = isPush;
    },
    setQuickClockInShowStatus(status: number) {
      this.quickClockInShowStatus = status;
    },
    setUnreadCount(count: number) {
      this.unreadCount = count;
    },
    /**
     * To be called when the server is asked for the unread count. Tells, when that comes, whether it
     * still holds: it doesn't once the room was left, for it counts what was read there.
     */
    expectUnreadCount() {
      const { chatUIHideTime } = this;
      return () => chatUIHideTime === this.chatUIHideTime;
    },
    refreshUnreadCount() {
      this.refreshUnreadCountTime = Date.now();
    },
    refreshChatLogList() {
      this.refreshChatLogListTime = Date.now();
    },
    setReplaceChatItemParams(replacement: ChatItemReplacement) {
      this.replaceChatItemParams = replacement;
    },
    showCustomMsgWeApp(message: CustomMsg) {
      this.customMsgWeApp = message;
    },
    hideCustomMsgWeApp() {
      if (this.customMsgWeApp) this.customMsgWeApp.show = false;
    },
    setChatUIHideTime(time: number) {
      this.chatUIHideTime = time;
    },
    setCheckWsConnectStatusInterval(timer: ChatState["checkWsConnectStatusInterval"]) {
      this.checkWsConnectStatusInterval = timer;
    },
    setChatLogReceiveSwitch(isOn: boolean) {
      this.chatLogReceiveSwitch = isOn;
    },

    /** Opens the socket, or connects it anew. */
    setSocket({ type = 0 }: SocketChoice = {}) {
      ($Socket[type] ??= createClient(type)).initWebSocket();
    },
    /** Revives the socket if it needs that. */
    checkSocket({ type = 0 }: SocketChoice = {}) {
      if ($Socket[type]) $Socket[type].checkConnect();
      else this.setSocket({ type });
    },
    /** Closes the socket until the next `setSocket`. */
    socketClose({ type = 0 }: SocketChoice = {}) {
      $Socket[type]?.nclose(true);
    },
  },
});
