import { ref, watch } from "vue";
import { ownStorage, useUserStore } from "@/store";

/** What is typed for a conversation. It stays on the phone until it is sent. */
export function useDraft(chatTableId: () => string) {
  const draft = ref("");
  const kept = () => ownStorage.read("chatDrafts") ?? {};
  let owner = "";

  watch(
    chatTableId,
    async (id) => {
      owner = "";
      draft.value = "";
      await useUserStore().known();
      if (id !== chatTableId()) return;
      owner = id;
      draft.value ||= kept()[id] ?? "";
    },
    { immediate: true },
  );
  watch(draft, (text) => {
    if (!owner) return;
    const { [owner]: _, ...others } = kept();
    ownStorage.write("chatDrafts", text ? { ...others, [owner]: text } : others);
  });
  return draft;
}
