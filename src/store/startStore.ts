import { useSignInKeeper } from "@/api";
import { forgetFormerUser } from "./formerUser";
import { useSignInEffects, useUserStore, type SignInEffects } from "./modules/user";
import { closeSockets, openSockets } from "./sockets";

/** Ties the sign-in to the requests, the sockets and the pages. Pinia must be installed. */
export function startStore({ uniRouter }: Pick<SignInEffects, "uniRouter">) {
  const user = useUserStore();
  useSignInKeeper({
    askForSignIn(isUnprompted = false) {
      if (isUnprompted) user.askOnTabs();
      else user.LOGIN_TIP(true);
    },
    signOut: () => user.OUT_LOGIN(),
  });
  useSignInEffects({ uniRouter, openSockets, closeSockets });
  forgetFormerUser();
}
