import { $baseUrl, $http } from "@/api";
import { useChatStore } from "@/store";
import { inBackground } from "./inBackground";

/** Reopens both sockets unless the server sees them. */
export function checkWsConnectStatus() {
  inBackground(
    $http($baseUrl.getTokenOnLineStatus).then((reply) => {
      if (reply.code !== 200 || reply.data !== true) reloadWebSocket();
    }),
  );
}

export function reloadWebSocket() {
  const chat = useChatStore();
  chat.setSocket({ type: 0 });
  chat.setSocket({ type: 1 });
}

/** On: pushes in the foreground show the banner, and chat messages are sent as pushes too. */
export function setOnlinePushStatus(isOn: boolean) {
  useChatStore().setIsPush(isOn);
  inBackground($http($baseUrl.user_updateUserInfo, { chatSendPushStatus: isOn ? 1 : 0 }));
}
