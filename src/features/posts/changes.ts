import { onBeforeUnmount } from "vue";
import { appEvents } from "@/common/appEvents";
import type { CommunityChange } from "@/types/communityChange";

/** Ids are the same whether they come as numbers or as texts. */
export const isSameId = (one: unknown, other: unknown) => String(one) === String(other);

/** Tells the caller, as long as it is there, of each change, its own ones too. */
export function onCommunityChange(follow: (change: CommunityChange) => void) {
  onBeforeUnmount(appEvents.on("communityChanged", follow));
}
