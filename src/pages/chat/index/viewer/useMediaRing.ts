import { ref, shallowRef } from "vue";
import { $baseUrl, $http, answered, messageOf } from "@/api";
import { $utils } from "@/common/ults";
import type { ChatMediaItem } from "@/types/chat";
import { MediaRing, type Direction, type RingLayout } from "./mediaRing";

const PAGE_SIZE = 15;
/** How long a swipe takes to come to rest. */
export const SWIPE_MS = 200;
const empty: RingLayout = { slots: [], slot: 0, isCircular: false };

/** Loads the pictures and videos around a message while the viewer shows them. */
export function useMediaRing() {
  const isOpen = ref(false);
  const layout = shallowRef(empty);
  const current = shallowRef<ChatMediaItem>();
  const isLoading = ref(false);
  let ring = new MediaRing();

  function arrange() {
    layout.value = ring.layout();
    current.value = ring.current;
  }

  /** False when the viewer has closed meanwhile, or the page didn't come. */
  async function load(chatLogId: string, direction: Direction): Promise<boolean> {
    const asked = ring;
    isLoading.value = true;
    const query = { chatLogId, direction, pageSize: PAGE_SIZE };
    const reply = await answered($http($baseUrl.chatSelectImageOrVideo, query));
    if (asked !== ring) return false;
    isLoading.value = false;
    if (reply.code !== 200) {
      $utils.showToast(`获取聊天记录发生错误:${messageOf(reply.data)}`);
      return false;
    }
    if (reply.data?.list) ring.merge(reply.data, direction);
    return true;
  }

  function close() {
    ring = new MediaRing();
    isOpen.value = false;
    isLoading.value = false;
    layout.value = empty;
    current.value = undefined;
  }

  return {
    isOpen,
    layout,
    current,
    isLoading,

    /** Where the message doesn't come there is nothing to show, and it closes again. */
    async open(chatLogId: string) {
      const opened = (ring = new MediaRing());
      isOpen.value = true;
      const hasCome = await load(chatLogId, -1);
      if (opened !== ring) return;
      if (!hasCome) return close();
      if (ring.current?.chatLogId !== chatLogId) {
        $utils.showToast("本地发生错误:预览图片时找不到首个聊天图片");
        return close();
      }
      if (ring.missing()?.direction === 1) await load(chatLogId, 1);
      if (opened === ring) arrange();
    },

    async turn(slot: number) {
      const turned = ring;
      ring.turn(slot);
      // There the picture on show changes its place, which must not be seen.
      if (ring.isAtEnd) await new Promise((resolve) => setTimeout(resolve, SWIPE_MS));
      if (turned !== ring) return;
      arrange();
      const page = ring.missing();
      if (page && (await load(page.chatLogId, page.direction))) arrange();
    },

    close,
  };
}
