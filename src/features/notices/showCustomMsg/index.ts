import { defineAsyncComponent, shallowReactive, watch, type StyleValue } from "vue";
import { onBackKey } from "@/platform/backKey";
import { drawOverPages } from "@/platform/overlays";
import { phone } from "@/platform/phone";
import type { PushPayload } from "@/types/push";
import { uniRouter } from "@/common/ults/routing";
import { useUserStore } from "@/store";

const NoticeBanner = defineAsyncComponent(() => import("./NoticeBanner.vue"));

/** How long a banner takes to leave. */
const LEAVES_WITHIN_MS = 300;

interface NoticeOptions {
  payload?: PushPayload;
  /** Milliseconds until it leaves by itself. */
  duration?: number;
  align?: "left" | "center" | "right";
  /** Place of the frame that holds the card. */
  style?: StyleValue;
  /** Leaves the phone's back key to the page. */
  backOff?: boolean;
}

/** Ends of the banners in sight, the latest last. */
const hides: (() => void)[] = [];

/** Shows a push over all pages. */
export function $showCustomMsg({
  payload = {},
  duration = 5000,
  align = "left",
  style,
  backOff = false,
}: NoticeOptions = {}) {
  const banner = shallowReactive({
    payload,
    align,
    frame: style,
    isShown: true,
    onHide: hide,
    onOpen() {
      if (payload.url) uniRouter({ url: payload.url });
      hideCustomMsgs();
    },
  });
  const remove = drawOverPages(NoticeBanner, banner);
  const stopBackKey = backOff
    ? undefined
    : onBackKey(() => {
        hide();
        return true;
      });
  // What one user was told is not for the next one.
  const stopWatching = watch(() => useUserStore().token, hide);

  function hide() {
    if (!banner.isShown) return;
    banner.isShown = false;
    hides.splice(hides.indexOf(hide), 1);
    stopBackKey?.();
    stopWatching();
    setTimeout(remove, LEAVES_WITHIN_MS);
  }

  hides.push(hide);
  phone.vibrate("long");
  setTimeout(hide, duration);
}

/** Hides the banner that was shown last. */
export function $hideCustomMsg() {
  hides.at(-1)?.();
}

/** Hides all banners in sight. */
export function hideCustomMsgs() {
  for (const hide of [...hides]) hide();
}
