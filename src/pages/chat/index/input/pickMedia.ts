import { $utils } from "@/common/ults";
import { phone } from "@/platform/phone";
import type { MenuItem } from "./menu";

type Picked = (type: "image" | "video", path: string) => void;

/** Lets the user pick pictures or a video, as the entry of the menu says. */
export async function pickMedia({ key }: MenuItem, picked: Picked) {
  try {
    if (key === "video") {
      const video = await phone.media.pickVideo({ sourceType: ["camera", "album"] });
      if (video) picked("video", video.path);
      return;
    }
    const pictures = await phone.media.pickImages({
      count: 9,
      sizeType: ["original", "compressed"],
      sourceType: [key === "camera" ? "camera" : "album"],
    });
    for (const path of pictures ?? []) picked("image", path);
  } catch (failure) {
    $utils.showToast(`本地发生错误:${failure instanceof Error ? failure.message : ""}`);
  }
}
