import { watch } from "vue";
import { phone } from "../phone";
import { topPage } from "./pageStack";

/** An opening keyboard takes its room from the page, or pushes it up where the page wants that. */
export function followKeyboardMode() {
  const viewport = document.querySelector<HTMLMetaElement>("meta[name=viewport]");
  if (!viewport) return;
  // Or an iPhone zooms in on a field of small text. Two fingers still zoom there.
  if (phone.system.info().platform === "ios") viewport.content += ", maximum-scale=1";
  watch(
    () => topPage()?.view.window.softinputMode === "adjustPan",
    (isPanned) => {
      const resized = isPanned ? "resizes-visual" : "resizes-content";
      viewport.content = viewport.content.replace(/resizes-\w+/, resized);
    },
    { immediate: true },
  );
}
