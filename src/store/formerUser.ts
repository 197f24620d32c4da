import { watch } from "vue";
import { storage } from "@/settings/storage";
import { useChatStore } from "./modules/chat";
import { useUserStore } from "./modules/user";

/** A phone can change hands: what one user leaves behind is cleared when another signs in. */
export function forgetFormerUser() {
  const user = useUserStore();
  const chat = useChatStore();

  function forget() {
    user.$patch({ openid: "" });
    chat.$patch({
      audioUrl: "",
      chatMsg: null,
      commonMsg: null,
      replaceChatItemParams: null,
      unreadCount: 0,
    });
    chat.refreshUnreadCount();
    storage.remove("sendFailMsgList");
    storage.remove("drinkUploadAmount");
    storage.remove("dynamic-publicGraphic-editType0");
    storage.remove("dynamic-publicGraphic-editType1");
    storage.remove("isOriginWeightSecond");
  }

  watch(
    () => user.userInfo?.id,
    (id) => {
      if (!id) return;
      const last = storage.read("lastUserId");
      storage.write("lastUserId", id);
      if (last && last !== id) forget();
    },
    { flush: "sync" },
  );
}
