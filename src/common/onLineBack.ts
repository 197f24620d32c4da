import { watch } from "vue";
import { lineReturns } from "@/platform/line";
import { onShow, usePage } from "@/platform/pages";

/**
 * The server can be reached again, after a request had got no answer. A page that is out of sight
 * acts once it shows.
 */
export function onLineBack(act: () => unknown) {
  const page = usePage();
  let isDue = false;

  function catchUp() {
    if (!isDue || !page.isInSight) return;
    isDue = false;
    act();
  }
  watch(lineReturns, () => {
    isDue = true;
    catchUp();
  });
  onShow(catchUp);
}
