import { watch } from "vue";
import { $baseUrl, $http } from "@/api";
import { videoStill } from "@/common/ossAddress";
import { createPagedList } from "@/common/pagedList";
import { rpx } from "@/platform/layout";
import { phone } from "@/platform/phone";
import type { Media } from "@/types/video";

/** A video with the shape of its first frame. */
export interface FramedMedia extends Media {
  /** Height by width. */
  ratio: number;
}

/** What stands under a card's frame, in rpx. */
const CARD_FOOT = 168;

/** Of the frame, and of what counts with it in px. */
const heightWith =
  (foot: number) =>
  ({ ratio }: FramedMedia): number =>
    rpx(360) * ratio + rpx(foot);

/** Lets cards stand in the shorter column by their whole height, or by their frames alone. */
export const domHeight = heightWith(CARD_FOOT);
export const frameHeight = heightWith(0);

/** Those whose first frame loads: no card can be drawn without it. */
async function framed(videos: Media[]): Promise<FramedMedia[]> {
  const found = await Promise.all(
    videos.map(async (video) => {
      const still = await phone.media.imageInfo(videoStill(video.content)).catch(() => null);
      return still && { ...video, ratio: still.height / still.width };
    }),
  );
  return found.filter((video) => video !== null);
}

const PAGE_SIZE = 12;

const load = (pageIndex: number, pageSize: number, keyword?: string) =>
  $http($baseUrl.getVideoFallList, {
    ...{ pageIndex, pageSize, platformType: 0, type: 0 },
    ...(keyword !== undefined && { keyword }),
  });

/** All videos or those with a word, by pages, and all of the shown ones anew. */
export function createWaterfall(keyword: () => string | undefined = () => undefined) {
  let renewing: Promise<void> | undefined;

  const list = createPagedList({
    query: keyword,
    async ask(pageIndex, searched) {
      await renewing;
      const reply = await load(pageIndex, PAGE_SIZE, searched);
      if (reply.code !== 200) return reply;
      const videos = reply.data?.list ?? [];
      const rows = await framed(videos);
      if (videos.length > 0 && rows.length === 0) throw new Error("No frame has loaded");
      return { code: 200, data: { ...reply.data, list: rows } };
    },
    last: "totalPageCount",
    id: ({ id }) => id,
    refusal: "搜索视频流发生错误:",
  });

  const nextState = () =>
    new Promise<void>((resolve) => {
      watch(
        () => list.state,
        () => resolve(),
        { once: true, flush: "sync" },
      );
    });

  async function exchange() {
    const [first] = list.rows;
    const reply = await load(1, list.rows.length, keyword()).catch(() => null);
    const videos = reply?.code === 200 ? (reply.data?.list ?? []) : null;
    const rows = videos && (await framed(videos));
    const hasBegunAnew = first !== list.rows[0];
    if (rows && !hasBegunAnew) list.rows.splice(0, Infinity, ...rows);
  }

  return {
    list,
    /** Shows counts and marks as they are now: after a page that is on its way, before the next. */
    async renew() {
      while (list.state === "loading") await nextState();
      renewing ??= exchange().finally(() => (renewing = undefined));
      await renewing;
    },
  };
}
