import { useSignInKeeper } from "@/api";
import { forgetFormerUser } from "./formerUser";
import { useChatStore } from "./modules/chat";
import { useSignInEffects, useUserStore, type SignInEffects } from "./modules/user";

/** Ties the sign-in to the requests, the sockets and the pages. Pinia must be installed. */
export function startStore({ uniRouter }: Pick<SignInEffects, "uniRouter">) {
  const user = useUserStore();
  const chat = useChatStore();
  useSignInKeeper({
    askForSignIn: () => user.LOGIN_TIP(true),
    signOut: () => user.OUT_LOGIN(),
  });
  useSignInEffects({
    uniRouter,
    openSockets() {
      chat.setSocket({ type: 0 });
      chat.setSocket({ type: 1 });
    },
    closeSockets() {
      chat.socketClose({ type: 0 });
      chat.socketClose({ type: 1 });
    },
  });
  forgetFormerUser();
}
