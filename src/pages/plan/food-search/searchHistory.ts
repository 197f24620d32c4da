import { ref, watch } from "vue";
import { ownStorage, useUserStore } from "@/store";

const KEY = "foodsearchrecord";

/** The words that the user has looked up, the newest first. They stay on the phone. */
export function useSearchHistory() {
  const user = useUserStore();
  const words = ref<string[]>([]);
  watch(
    () => user.userInfo?.id,
    () => (words.value = ownStorage.read(KEY) ?? []),
    { immediate: true },
  );

  function record(word: string) {
    words.value = [word, ...words.value.filter((known) => known !== word)];
    ownStorage.write(KEY, words.value);
  }

  function clear() {
    words.value = [];
    ownStorage.remove(KEY);
  }

  return { words, record, clear };
}
