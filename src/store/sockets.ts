import { useChatStore } from "./modules/chat";

/** Opens the chat and the notice socket, or connects them anew. */
export function openSockets() {
  const chat = useChatStore();
  chat.setSocket({ type: 0 });
  chat.setSocket({ type: 1 });
}

export function closeSockets() {
  const chat = useChatStore();
  chat.socketClose({ type: 0 });
  chat.socketClose({ type: 1 });
}
