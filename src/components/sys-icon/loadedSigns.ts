import { shallowRef } from "vue";

export const signs = shallowRef<Record<string, string | undefined>>({});
let loading: Promise<void> | undefined;

/** Signs that the first pages don't need come at their first use. */
export function loadSigns() {
  loading ??= import("virtual:signs").then(
    (module) => {
      signs.value = module.default;
    },
    () => {
      loading = undefined;
    },
  );
}
