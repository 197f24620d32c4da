import { $utils } from "@/common/ults";
import { webPageUrl } from "@/common/webLink";
import { navigate } from "@/platform/pages";
import type { Slide } from "@/types/slide";

/** Goes where the slide says, by its own way. */
export function openSlide({ skipWay, path }: Slide) {
  if (!path) return;
  if (skipWay === 1) $utils.uniRouter({ url: path });
  if (skipWay === 2) navigate(webPageUrl(path));
}
