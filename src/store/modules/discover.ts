import { defineStore } from "pinia";

export interface ShareObject {
  title: string;
  path: string;
  imageUrl: string;
}

interface DiscoverState {
  /** A change makes the community tab reload its newest posts. */
  dynamicListRefreshTime: number | null;
  /** A deleted post that the feed drops. */
  dynamicListClearDeleteId: { deleteObjectId: string } | null;
  /** What the share menu of the community pages shares. */
  shareObj: ShareObject | null;
}

export const useDiscoverStore = defineStore("discover", {
  state: (): DiscoverState => ({
    dynamicListRefreshTime: null,
    dynamicListClearDeleteId: null,
    shareObj: null,
  }),
  actions: {
    setDynamicListRefreshTime(time: number | null) {
      this.dynamicListRefreshTime = time;
    },
    setDynamicListClearDeleteId(deleted: DiscoverState["dynamicListClearDeleteId"]) {
      this.dynamicListClearDeleteId = deleted;
    },
    setShareObj(shareObj: ShareObject | null) {
      this.shareObj = shareObj;
    },
  },
});
