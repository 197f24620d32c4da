import { shallowRef } from "vue";
import { answered, isLost, messageOf, type ApiResponse } from "@/api";
import { loadOnce } from "@/common/loads";
import { $utils } from "@/common/ults";
import type { Slide } from "@/types/slide";

/**
 * What a banner shows. It is `null`, which keeps the banner's place, until the server has told, and
 * over a lost line too: they come once it is back.
 */
export function useSlides(
  ask: () => Promise<ApiResponse<Slide[] | null>>,
  /** What the toast of a failure says before the reason; without it there is none. */
  refusal?: string,
) {
  const slides = shallowRef<Slide[] | null>(null);
  loadOnce(async () => {
    const reply = await answered(ask());
    if (reply.code === 200) slides.value = reply.data ?? [];
    else if (!isLost(reply)) slides.value = [];
    if (reply.code !== 200 && refusal) $utils.showToast(refusal + messageOf(reply.data));
  });
  return slides;
}
