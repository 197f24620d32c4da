import { ref } from "vue";
import { $baseUrl, $http, answered, silent } from "@/api";
import { onSignIn } from "@/common/onSignIn";
import { createPagedList } from "@/common/pagedList";
import { $utils } from "@/common/ults";
import type { MediaQuery } from "@/types/video";
import { followMarks } from "../marks";

interface Options {
  /** The video to begin with. */
  targetId: () => string;
  type: MediaQuery["type"];
  /** Shows nothing but the first. */
  isSingle: () => boolean;
}

const PAGE_SIZE = 10;

/** The videos of a feed, ten at a time. */
export function createFeedList({ targetId, type, isSingle }: Options) {
  /** What stands over a feed whose video no longer exists. */
  const pageErrorMsg = ref("");

  const list = createPagedList({
    query: () => ({ objectId: targetId(), isSingle: isSingle() }),
    async ask(pageIndex, { objectId, isSingle }) {
      const pageSize = isSingle && objectId ? 1 : PAGE_SIZE;
      const request = { platformType: 0, objectId, pageIndex, pageSize, type } as const;
      const reply = await $http(silent($baseUrl.getVideoFallList), request).catch((failure) => {
        $utils.showToast("网络请求超时，请检查网络环境");
        throw failure;
      });
      if (reply.code === 501) {
        pageErrorMsg.value = "非常抱歉，你要找到视频不见了";
        return { ...reply, data: undefined };
      }
      if (reply.code !== 200 || !isSingle) return reply;
      return { code: 200, data: { list: reply.data?.list?.slice(0, 1) ?? [], totalPageCount: 1 } };
    },
    last: "totalPageCount",
    id: ({ id }) => id,
    refusal: "获取视频流列表发生错误:",
  });

  /** What he has liked, collected and claimed is the user's own, and a tap turns it over. */
  async function renewMarks() {
    if (list.rows.length === 0) return;
    const request = { platformType: 0, objectId: targetId(), type, pageIndex: 1 } as const;
    const pageSize = list.rows.length;
    const reply = await answered(
      $http(silent($baseUrl.getVideoFallList), { ...request, pageSize }),
    );
    const renewed = (reply.code === 200 && reply.data?.list) || [];
    for (const media of list.rows) {
      Object.assign(
        media,
        renewed.find(({ id }) => id === media.id),
      );
    }
  }
  onSignIn(renewMarks);
  followMarks(list.rows);

  /** The last loaded video is on: the next page is wanted. */
  function reachEnd() {
    if (pageErrorMsg.value) return;
    if (list.state === "loading") $utils.showToast("加载中");
    else if (list.state !== "end") void list.more();
    else if (list.rows.length > 1) $utils.showToast("当前已是最后一页");
  }

  return { list, pageErrorMsg, reachEnd };
}
