import { defineAsyncComponent } from "vue";
import { followStack, raiseShow } from "../pages/pageStack";
import { drawOverPages } from "./cards";

const PicturePreview = defineAsyncComponent(() => import("./PicturePreview.vue"));

/** Shows pictures full screen. The page under them is shown anew when they close. */
export function previewImages({ urls, current = 0 }: { urls: string[]; current?: number }) {
  const remove = drawOverPages(PicturePreview, {
    urls,
    current,
    onClose() {
      close();
      raiseShow();
    },
  });
  // A tapped notification opens its page while they show.
  const stop = followStack(close);
  function close() {
    stop();
    remove();
  }
}
