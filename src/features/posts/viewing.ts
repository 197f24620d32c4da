import { $utils } from "@/common/ults";
import { useMediaViewer } from "@/components/kx-preview-media/useMediaViewer";
import type { Dynamic, MaterialItem } from "@/types/dynamic";

const viewable = ({ mediaList }: Dynamic): MaterialItem[] =>
  (mediaList ?? []).filter(({ materialType }) => materialType === 0 || materialType === 1);

/** Opens the pictures and videos of a post at one of them, in a viewer that the page's row declares. */
export function usePostViewer(subWindowId: string) {
  const open = useMediaViewer(subWindowId);

  return (post: Dynamic, first?: MaterialItem) => {
    const media = viewable(post);
    if (media.length === 0) $utils.showToast("未有可浏览的图片或视频!");
    else open(media, first ? Math.max(0, media.indexOf(first)) : 0);
  };
}
