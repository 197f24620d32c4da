import { watch } from "vue";
import { phone } from "@/platform/phone";
import { storage } from "@/settings/storage";
import { useChatStore } from "./modules/chat";
import { useDiscoverStore } from "./modules/discover";
import { usePlanStore } from "./modules/plan";
import { useUserStore } from "./modules/user";
import { claimOwnValues, dropNobodysValues } from "./ownStorage";
import { claimUnanswered, dropNobodysUnanswered } from "./unanswered";

/** What others have photographed and recorded goes; what came in since the sign-in is the user's. */
function claimFiles(userId: string, signedInAt: number) {
  const owner = storage.read("filesOwner");
  if (owner === userId) return;
  if (owner) phone.files.removeBefore(signedInAt).catch(() => {});
  storage.write("filesOwner", userId);
}

/** A phone can change hands: what one user leaves behind is cleared when another signs in. */
export function forgetFormerUser() {
  const user = useUserStore();
  const chat = useChatStore();
  let last = "";
  let signedInAt = Date.now();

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
    (_, ended) => {
      signedInAt = Date.now();
      if (!ended) return;
      dropNobodysValues();
      dropNobodysUnanswered();
    },
    { flush: "sync" },
  );
  watch(
    () => user.userInfo?.id,
    (id) => {
      if (!id) return;
      claimOwnValues(id);
      claimUnanswered(id);
      claimFiles(id, signedInAt);
      if (last && last !== id) forget();
      last = id;
    },
    { flush: "sync" },
  );
}
