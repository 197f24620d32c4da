import { onBeforeUnmount } from "vue";
import { onHide, onShow } from "@/platform/pages";
import { useSystemStore } from "@/store";

/** Takes the tab bar away while `isCovered`, but never from a page that the user has gone on to. */
export function useTabBarCover(isCovered: () => boolean) {
  const system = useSystemStore();
  const uncover = () => isCovered() && system.setIsShowKxTabBar(true);
  onShow(() => isCovered() && system.setIsShowKxTabBar(false));
  onHide(uncover);
  onBeforeUnmount(uncover);
}
