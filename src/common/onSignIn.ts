import { watch } from "vue";
import { useUserStore } from "@/store";

/** Somebody has signed in over the calling page, and comes back to it. */
export function onSignIn(act: () => unknown) {
  const user = useUserStore();
  watch(
    () => user.signIns,
    () => act(),
  );
}
