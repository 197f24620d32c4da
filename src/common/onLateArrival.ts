import { watch } from "vue";
import { lateArrivals, usePage } from "@/platform/pages";
import { isSignedIn } from "@/settings/storage";

/**
 * The user has left a page before what he sent from there arrived. This one, which he sees, asked
 * for its records before that, and would have him record it again.
 */
export function onLateArrival(load: () => unknown) {
  const page = usePage();
  watch(lateArrivals, () => page.isInSight && isSignedIn() && load());
}
