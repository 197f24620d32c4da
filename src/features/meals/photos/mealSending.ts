import { answered, messageOf, type ApiResponse } from "@/api";
import { appEvents } from "@/common/appEvents";
import { createUploads } from "@/common/fileUploads";
import { $utils } from "@/common/ults";
import { hideLoading, showLoading } from "@/platform/overlays";
import { moveAfter, usePage } from "@/platform/pages";

interface Rules {
  /** What the toast of a refusal begins with. */
  refusal: string;
  leave: () => unknown;
}

/** Uploads the photos of a record, sends it with their addresses, and leaves once it has arrived. */
export function useMealSending({ refusal, leave }: Rules) {
  const page = usePage();
  const upload = createUploads({ folder: "up/match/", failure: "上传图片时发生错误:" });

  return async (photos: string[], send: (urls: string[]) => Promise<ApiResponse<null>>) => {
    showLoading({ title: "上传图片中", mask: true });
    const urls = await upload(photos);
    const reply = urls && (await answered(send(urls)));
    hideLoading();
    if (!reply) return;
    if (reply.code !== 200) {
      $utils.showToast(refusal + messageOf(reply.data));
      return;
    }
    $utils.showToast("打卡成功", "success", 1000);
    appEvents.emit("mealsChanged", undefined);
    await moveAfter(page, 1500, leave);
  };
}
