import { defineStore } from "pinia";
import { watch } from "vue";
import { $baseUrl, $http, quietly, unprompted, type ApiResponse } from "@/api";
import { recordOf } from "@/api/replyRules";
import { renewPages, topPage } from "@/platform/pages";
import { storage } from "@/settings/storage";
import type { UserInfo } from "@/types/account";
import { followSignIn, leaveSignIn } from "../leaveSignIn";

const UNKNOWN = "unknown";

/** The sign-in whose record `known` waits for. */
let askingFor = "";

interface UserState {
  /** Null when signed out, and after a sign-in until the record has come: see `known`. */
  userInfo: UserInfo | null;
  /** Whose data open pages can show: the last user since the app started. */
  lastUserId: string;
  /** The login prompt shows while this is true, over whatever page is on top. */
  showLoginTip: boolean;
  /** Nobody has tapped for what needs the sign-in: other pages than tabs stay free of the prompt. */
  isTipOnTabsOnly: boolean;
  token: string;
  /** How often somebody has signed in since the app started. */
  signIns: number;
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
    lastUserId: "",
    showLoginTip: false,
    isTipOnTabsOnly: false,
    token: "",
    signIns: 0,
    openid: "",
    rmdId: "",
    hasUpdateUserInfo: false,
  }),
  actions: {
    SET_TOKEN(token: string) {
      this.token = token;
      if (token) this.lastUserId = UNKNOWN;
    },
    USER_INFO(userInfo: UserInfo | null) {
      this.userInfo = userInfo;
      if (userInfo) this.lastUserId = userInfo.id;
      storage.write("userInfo", userInfo ?? "");
    },
    LOGIN_TIP(isShown: boolean) {
      this.showLoginTip = isShown;
      this.isTipOnTabsOnly = false;
    },
    askOnTabs() {
      if (this.showLoginTip) return;
      this.showLoginTip = true;
      this.isTipOnTabsOnly = true;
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
    async setNewUserInfo(endpoint = unprompted($baseUrl.userInfo)) {
      const token = storage.read("token");
      const reply = await $http(endpoint);
      if (reply.code === 200 && storage.read("token") === token) this.USER_INFO(reply.data);
      return reply;
    },

    /**
     * The record of whoever is signed in, as soon as it is there; one that is missing is asked for
     * again. It can take until somebody signs in.
     */
    async known(): Promise<UserInfo> {
      if (this.userInfo) return this.userInfo;
      const token = storage.read("token") ?? "";
      if (token && token !== askingFor) {
        askingFor = token;
        void this.setNewUserInfo()
          .catch(() => {})
          .finally(() => (askingFor = ""));
      }
      return (await this.arrivedRecord()).data;
    },

    arrivedRecord(): Promise<{ code: 200; data: UserInfo }> {
      return new Promise((resolve) => {
        watch(
          () => this.userInfo,
          (data) => data && resolve({ code: 200, data }),
          { once: true, flush: "sync" },
        );
      });
    },

    /**
     * Whose sign-in it is, for what must not go out before that is known: a record that is missing is
     * asked for again, and an answer comes in any case.
     */
    async identified(): Promise<ApiResponse<UserInfo>> {
      if (this.userInfo) return { code: 200, data: this.userInfo };
      const signedIn = { ...$baseUrl.userInfo, auth: true };
      const asked = recordOf(quietly(() => this.setNewUserInfo(signedIn)));
      // The request of the sign-in itself may be faster.
      return Promise.race([asked, this.arrivedRecord()]);
    },

    /** Signs in and returns to where the user came from. */
    async setTokenAndBack(token: string) {
      await this.setTokenAndGo({ token });
    },

    /**
     * Signs in and opens `url`, after `waitMs`; without one, returns to where the user came from.
     */
    async setTokenAndGo({ token, url, waitMs }: { token: string; url?: string; waitMs?: number }) {
      const formerUserId = this.takeSignIn(token);
      if (url) {
        if (waitMs) await new Promise((resolve) => setTimeout(resolve, waitMs));
        if (formerUserId) renewPages(topPage());
        effects.uniRouter({ url });
        return;
      }
      await this.leaveSignIn(formerUserId);
    },

    /** Returns to where the sign-in was asked for. */
    leaveSignIn(formerUserId = "") {
      return leaveSignIn(this.arrival(formerUserId));
    },

    /** Another tab of the browser has signed in, and shares the phone's storage with this one. */
    async followSignIn(token: string) {
      await followSignIn(this.arrival(this.takeSignIn(token)));
    },

    /** It counts from here on, though its user isn't known yet. Gives the id of the former one. */
    takeSignIn(token: string): string {
      const formerUserId = this.lastUserId;
      this.USER_INFO(null);
      storage.write("token", token);
      this.SET_TOKEN(token);
      this.signIns += 1;
      this.LOGIN_TIP(false);
      this.setHasUpdateUserInfo(false);
      effects.openSockets();
      return formerUserId;
    },

    arrival(formerUserId: string) {
      return {
        fetchRecord: this.setNewUserInfo,
        isAnotherUser: () => formerUserId !== "" && formerUserId !== this.userInfo?.id,
      };
    },
  },
});
