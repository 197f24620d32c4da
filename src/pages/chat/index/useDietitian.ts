import { ref, watch } from "vue";
import { useChatStore } from "@/store";

/** How the dietitian's side of a conversation stands, as its notices tell. */
export function useDietitian(chatTableId: () => string) {
  const chat = useChatStore();
  const dietitianStatus = ref("");
  /** 1 while the other side types. */
  const dietitianInputStatus = ref(0);

  watch(
    () => chat.commonMsg,
    (notice) => {
      if (notice?.typeEnglish === "chatLogRead") return;
      if (notice?.type === 4) {
        const { statusMsg, chatTableIdList } = notice.json;
        if (chatTableIdList?.includes(chatTableId())) dietitianStatus.value = statusMsg;
      } else if (notice?.type === 22) {
        const { inputStatus, chatTableId: meant } = notice.json;
        if (!meant || meant === chatTableId()) dietitianInputStatus.value = inputStatus;
      }
    },
    { flush: "sync" },
  );
  return { dietitianStatus, dietitianInputStatus };
}
