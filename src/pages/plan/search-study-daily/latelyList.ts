import { computed, ref, watch } from "vue";
import { ownStorage, useUserStore } from "@/store";

const KEY = "latelyKeyWord";
const MOST = 4;

/** The newest last. A name that is there already keeps its place. */
export const withOpened = (names: string[], name: string): string[] =>
  names.includes(name) ? names : [...names, name].slice(-MOST);

/** Levels that were lately opened from a search. */
export function useLatelyList() {
  const user = useUserStore();
  const names = ref<string[]>([]);
  watch(
    () => user.userInfo?.id,
    () => (names.value = ownStorage.read(KEY) ?? []),
    { immediate: true },
  );

  return {
    /** The newest first. */
    latelyList: computed(() => [...names.value].reverse()),
    record(name: string) {
      names.value = withOpened(names.value, name);
      ownStorage.write(KEY, names.value);
    },
    clear() {
      names.value = [];
      ownStorage.remove(KEY);
    },
  };
}
