import { watch } from "vue";
import { useChatStore } from "./modules/chat";
import { useDiscoverStore } from "./modules/discover";
import { usePlanStore } from "./modules/plan";
import { useUserStore } from "./modules/user";
import { claimOwnValues, dropNobodysValues } from "./ownStorage";

/** A phone can change hands: what one user leaves behind is cleared when another signs in. */
export function forgetFormerUser() {
  const user = useUserStore();
  const chat = useChatStore();
  let last = "";

  function forget() {
    user.$patch({ openid: "" });
    useDiscoverStore().setShareObj(null);
    usePlanStore().$patch({ dateType: 1, menuType: 0, menuPlanId: "" });
    chat.$patch({
      audioUrl: "",
      chatMsg: null,
      commonMsg: null,
      replaceChatItemParams: null,
      unreadCount: 0,
    });
    chat.refreshUnreadCount();
  }

  watch(
    () => user.token,
    (_, ended) => ended && dropNobodysValues(),
    { flush: "sync" },
  );
  watch(
    () => user.userInfo?.id,
    (id) => {
      if (!id) return;
      claimOwnValues(id);
      if (last && last !== id) forget();
      last = id;
    },
    { flush: "sync" },
  );
}
