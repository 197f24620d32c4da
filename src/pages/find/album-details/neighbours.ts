/*
 * Steps through an album one entry at a time, up or down. One query object is kept between calls:
 * its show order marks the current position, and its two flags remember where an end was met. Each
 * answer moves the position, so the next request starts from the entry on show.
 */
import { reactive, shallowReactive } from "vue";
import { $baseUrl, $http } from "@/api";
import { oneAtATime } from "@/common/oneAtATime";
import { orSayLost } from "@/common/orSayLost";
import { $utils } from "@/common/ults";
import type { Query } from "@/platform/pages";
import type { AlbumDirection, AlbumDirectionQuery, AlbumEntry } from "@/types/personalHomepage";

/** An album entry by entry, from the one that the page's query names. */
export function useNeighbours({ ownerId = "", mediaId = "", mediaShowOrder }: Query) {
  const view = shallowReactive({ entry: null as AlbumEntry | null, hasFailed: false });
  const query: AlbumDirectionQuery = {
    ...{ ownerId, mediaId, visitorId: null },
    ...{ pageIndex: 1, upPageIndex: 0, downPageIndex: 1, pageSize: 1 },
    ...{ queryDirection: "down", upHasMore: true, downHasMore: true },
    mediaShowOrder: Number(mediaShowOrder) || 0,
  };
  const sayEnd = () => $utils.showToast("已无记录！");

  /** The first entry counts from itself. */
  const showThePhotos = oneAtATime(async (direction: AlbumDirection = "down") => {
    const isUp = direction === "up";
    query.queryDirection = direction;
    // Going down, page 1 is the entry on show itself, so the next one is on page 2; the first load
    // wants page 1.
    query.pageIndex = isUp || !view.entry ? 1 : 2;
    if (!(isUp ? query.upHasMore : query.downHasMore)) return sayEnd();

    const endpoint = $baseUrl.userCenter_personalHomepage_selectAlbumByPageByDirection;
    const reply = await orSayLost($http(endpoint, { ...query }));
    // A failure counts only while nothing is on show. The flags and position stay as they were, so
    // the same step can be repeated.
    view.hasFailed = reply.code !== 200 && !view.entry;
    if (reply.code !== 200) return;
    const found = isUp ? reply.data?.at(-1) : reply.data?.[0];
    // A step one way reopens the other: after an empty answer downwards, downHasMore stays false
    // until a request upwards succeeds.
    query.upHasMore = !isUp || found !== undefined;
    query.downHasMore = isUp || found !== undefined;
    if (!found) return sayEnd();
    view.entry = reactive(found);
    query.mediaShowOrder = found.media.showOrder ?? query.mediaShowOrder;
  });

  return { view, showThePhotos };
}
