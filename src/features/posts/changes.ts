import { onBeforeUnmount } from "vue";
import { appEvents } from "@/common/appEvents";
import type { CommunityChange } from "@/types/communityChange";

interface Liked {
  id: string;
  isFavour: boolean;
  favour: number;
  /** The same as `favour`. */
  likeCount?: number;
}

/** Tells all open pages how a thing is liked now. */
export function tellOfLike(
  objectType: string,
  objectId: string,
  isLiked: boolean,
  likeCount: number,
) {
  appEvents.emit("communityChanged", { kind: "like", objectType, objectId, isLiked, likeCount });
}

/** Shows in a list how its things were liked on other pages. */
export function followLikes(objectType: string, rows: Liked[]) {
  onCommunityChange((change) => {
    if (change.kind !== "like" || change.objectType !== objectType) return;
    const { isLiked, likeCount } = change;
    for (const row of rows) {
      if (row.id !== change.objectId) continue;
      row.isFavour = isLiked;
      row.favour = likeCount;
      if (row.likeCount !== undefined) row.likeCount = likeCount;
    }
  });
}

/** Tells the caller, as long as it is there, of each change, its own ones too. */
export function onCommunityChange(follow: (change: CommunityChange) => void) {
  onBeforeUnmount(appEvents.on("communityChanged", follow));
}
