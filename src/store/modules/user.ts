import { defineStore } from "pinia";
import { $baseUrl, $http } from "@/api";
import { back, openPages, relaunch, switchTab } from "@/platform/pages";
import { storage } from "@/settings/storage";
import type { UserInfo } from "@/types/account";
import { returnAfterSignIn } from "../returnAfterSignIn";

interface UserState {
  /** Null when signed out. */
  userInfo: UserInfo | null;
  /** While true, every login prompt on a page shows. */
  showLoginTip: boolean;
  token: string;
  /** The user's id at the chat provider, for payments. */
  openid: string;
  /** Recommendation id. */
  rmdId: string;
  /** The home tab has told the server of this phone since the sign-in. */
  hasUpdateUserInfo: boolean;
}

/** What signing in and out sets in motion elsewhere. */
export interface SignInEffects {
  openSockets(): void;
  closeSockets(): void;
  uniRouter(route: { url: string }): void;
}

let effects: SignInEffects;

export function useSignInEffects(signInEffects: SignInEffects) {
  effects = signInEffects;
}

export const useUserStore = defineStore("user", {
  state: (): UserState => ({
    userInfo: null,
    showLoginTip: false,
    token: "",
    openid: "",
    rmdId: "",
    hasUpdateUserInfo: false,
  }),
  actions: {
    SET_TOKEN(token: string) {
      this.token = token;
    },
    USER_INFO(userInfo: UserInfo | null) {
      this.userInfo = userInfo;
      storage.write("userInfo", userInfo ?? "");
    },
    LOGIN_TIP(isShown: boolean) {
      this.showLoginTip = isShown;
    },
    SetOpenid(openid: string) {
      this.openid = openid;
    },
    setRmdId(rmdId: string) {
      this.rmdId = rmdId;
    },
    setHasUpdateUserInfo(hasUpdated: boolean) {
      this.hasUpdateUserInfo = hasUpdated;
    },

    OUT_LOGIN() {
      storage.remove("token");
      this.USER_INFO(null);
      this.SET_TOKEN("");
      effects.closeSockets();
      this.setHasUpdateUserInfo(false);
    },

    /** Fetches the user's record, and drops it if the sign-in has changed meanwhile. */
    async setNewUserInfo() {
      const token = storage.read("token");
      const reply = await $http($baseUrl.userInfo);
      if (reply.code === 200 && storage.read("token") === token) this.USER_INFO(reply.data);
    },

    /** Signs in and returns to where the user came from. */
    async setTokenAndBack(token: string) {
      await this.setTokenAndGo({ token });
    },

    /** Signs in and opens `url`; without one, returns to where the user came from. */
    async setTokenAndGo({ token, url }: { token: string; url?: string }) {
      storage.write("token", token);
      this.SET_TOKEN(token);
      this.LOGIN_TIP(false);
      this.setHasUpdateUserInfo(false);
      effects.openSockets();
      if (url) {
        effects.uniRouter({ url });
        return;
      }
      const pages = openPages();
      const beneath = pages.at(-2)?.route;
      const way = returnAfterSignIn(beneath);
      if (way === "relaunch") {
        relaunch(`/${beneath}`);
        return;
      }
      // Pages ask again for a record that is missing.
      await this.setNewUserInfo().catch(() => {});
      const hasLeft = openPages().length < pages.length;
      if (hasLeft) return;
      if (way === "home") switchTab("/pages/example/index");
      else back();
    },
  },
});
