import { defineStore } from "pinia";

interface HomeState {
  /** A change makes the key-task card reload. */
  refreshKeyPointTime: number | null;
  /** The home tab scrolls to its top when it next shows. */
  isIndexPageScrollTop: boolean;
  /** Text of the key-task popup that the chat page shows. */
  majorPopText: string;
  /** Where to return after a key task. */
  majorOriginPath: string;
}

export const useHomeStore = defineStore("home", {
  state: (): HomeState => ({
    refreshKeyPointTime: null,
    isIndexPageScrollTop: false,
    majorPopText: "",
    majorOriginPath: "",
  }),
  actions: {
    refreshKeyPoint() {
      this.refreshKeyPointTime = Date.now();
    },
    setIsIndexPageScrollTop(isWanted: boolean) {
      this.isIndexPageScrollTop = isWanted;
    },
    setMajorPopText(text: string) {
      this.majorPopText = text;
    },
    setMajorOriginPath(path: string) {
      this.majorOriginPath = path;
    },
  },
});
