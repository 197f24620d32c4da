import { computed, onScopeDispose, shallowReactive, watch, type ComputedRef } from "vue";
import { usePage } from "@/platform/pages";

/** What darkens the pages now, the latest last. */
const veils = shallowReactive<{ page: object }[]>([]);

/** True while a later veil darkens the page: two over each other would do so twice. */
export function useLaterVeil(isShown: () => boolean): ComputedRef<boolean> {
  const page = usePage();
  const own = { page };
  const lift = () => {
    if (veils.includes(own)) veils.splice(veils.indexOf(own), 1);
  };
  watch(isShown, (shown) => (shown ? veils.push(own) : lift()), { immediate: true });
  onScopeDispose(lift);
  return computed(
    () => veils.includes(own) && veils.filter((veil) => veil.page === page).at(-1) !== own,
  );
}
