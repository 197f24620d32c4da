/*
 * Opens the viewer by way of app events: the list goes out as a message, then the sub-window is
 * shown. While the component lives, it also passes the viewer's closing message on to `$utils`.
 */
import { onBeforeUnmount } from "vue";
import { appEvents } from "@/common/appEvents";
import { $utils } from "@/common/ults";
import { setBarColors, showSubWindow } from "@/platform/pages";

/** Shows a post's pictures and videos in the full-screen viewer that the page's row declares. */
export function useMediaViewer(subWindowId: string) {
  const stop = appEvents.on("watchPreviewMediaClose", (message) =>
    $utils.watchPreviewMediaClose(message),
  );
  onBeforeUnmount(stop);

  return (previewList: object[], currentIndex: number) => {
    setBarColors({ text: "white", background: "#000000" });
    // The keys tell the viewer how to read the records: a `materialType` of 0 is a video, 1 an
    // image.
    appEvents.emit("getPreviewMediaMsg", {
      previewList,
      mediaTypeKey: "materialType",
      mediaUrlKey: "materialUrl",
      mediaVideoKey: "0",
      mediaImageKey: "1",
      currentIndex,
      subWindowId,
    });
    showSubWindow(subWindowId, "fade-in", 250);
  };
}
