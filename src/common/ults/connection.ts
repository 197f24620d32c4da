import { $baseUrl, $http, silent } from "@/api";
import { openSockets, useChatStore } from "@/store";

/** Reopens both sockets unless the server sees them. */
export async function checkWsConnectStatus() {
  const reply = await $http(silent($baseUrl.getTokenOnLineStatus));
  if (reply.code !== 200 || reply.data !== true) reloadWebSocket();
}

export const reloadWebSocket = openSockets;

/** On: pushes in the foreground show the banner, and chat messages are sent as pushes too. */
export function setOnlinePushStatus(isOn: boolean) {
  useChatStore().setIsPush(isOn);
  void $http(silent($baseUrl.user_updateUserInfo), { chatSendPushStatus: isOn ? 1 : 0 });
}
