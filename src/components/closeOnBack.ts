import { onBeforeUnmount, watch } from "vue";
import { onBackKey } from "@/platform/backKey";
import { isOnTop, usePage } from "@/platform/pages";

/** Lets the phone's back key close what is open over a page: the latest first, the page itself last. */
export function closeOnBack(isOpen: () => boolean, close: () => void) {
  const page = usePage();
  const takeKey = () => {
    if (!isOnTop(page)) return false;
    close();
    return true;
  };
  let stop = () => {};
  watch(
    isOpen,
    (isNowOpen) => {
      stop();
      if (isNowOpen) stop = onBackKey(takeKey);
    },
    { immediate: true },
  );
  onBeforeUnmount(() => stop());
}
