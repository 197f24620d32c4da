/*
 * Gathers the helpers, stores and settings that templates use without an import, puts them on the
 * app's global properties and declares them to TypeScript. The declared type is derived from what
 * sharedMembers returns, so a member added there is known to templates too.
 */
import dayjs from "dayjs";
import { defineAsyncComponent, type App } from "vue";
import { $baseUrl, $http } from "@/api";
import { filters } from "@/common/filters";
import { $hideCustomMsg, $showCustomMsg } from "@/features/notices/showCustomMsg";
import { $utils } from "@/common/ults";
import { envConfig } from "@/settings/envConfig";
import {
  useChatStore,
  useDiscoverStore,
  useHomeStore,
  usePlanStore,
  useSuggestReplyStore,
  useSystemStore,
  useUserStore,
} from "@/store";

/** What every template reaches by name; scripts import it. Pinia must be installed. */
const sharedMembers = () => ({
  ...filters,
  $utils,
  $store: {
    user: useUserStore(),
    chat: useChatStore(),
    system: useSystemStore(),
    home: useHomeStore(),
    plan: usePlanStore(),
    discover: useDiscoverStore(),
    suggestReply: useSuggestReplyStore(),
  },
  $http,
  $baseUrl,
  $imgUrl: envConfig.imgUrl,
  $imgUrlJava: envConfig.imgUrlJava,
  $dayjs: dayjs,
  $appEnv: envConfig.env,
  $weAppMpId: envConfig.weAppMpId,
  $showCustomMsg,
  $hideCustomMsg,
});
type SharedMembers = ReturnType<typeof sharedMembers>;

/**
 * Its code is fetched when the component is first rendered.
 */
const ShowCustomMsgWeapp = defineAsyncComponent(
  () => import("@/features/notices/showCustomMsg/show-custom-msg-weapp.vue"),
);

/**
 * The stores are obtained during this call and not at import, so it has to come after Pinia is
 * installed.
 */
export function installSharedMembers(app: App) {
  Object.assign(app.config.globalProperties, sharedMembers());
  app.component("ShowCustomMsgWeapp", ShowCustomMsgWeapp);
}

declare module "vue" {
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- only interfaces merge
  interface ComponentCustomProperties extends SharedMembers {}
  interface GlobalComponents {
    /**
     * The key must match the name registered above, or templates are checked against the wrong
     * one.
     */
    ShowCustomMsgWeapp: typeof ShowCustomMsgWeapp;
  }
}
