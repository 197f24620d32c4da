import { watch } from "vue";
import { useUserStore } from "@/store";

/** For what a page asks for only once: its visitor may sign in over it, and comes back to it. */
export function onSignIn(act: () => unknown) {
  const user = useUserStore();
  watch(
    () => user.token,
    (token, former) => token && !former && act(),
  );
}
