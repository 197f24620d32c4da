export { useChatStore, type SocketType } from "./modules/chat";
export { useDiscoverStore } from "./modules/discover";
export { useHomeStore } from "./modules/home";
export { usePlanStore } from "./modules/plan";
export { useSuggestReplyStore } from "./modules/suggestReply";
export { readScreen, useSystemStore } from "./modules/system";
export { useUserStore } from "./modules/user";
export { openSockets } from "./sockets";
export { startStore } from "./startStore";
