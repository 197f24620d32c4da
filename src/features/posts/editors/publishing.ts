import { $baseUrl, $http, answered, messageOf } from "@/api";
import { appEvents } from "@/common/appEvents";
import { createUploads } from "@/common/fileUploads";
import { oneAtATime } from "@/common/oneAtATime";
import { $utils } from "@/common/ults";
import { hideLoading, showLoading } from "@/platform/overlays";
import { moveAfter, usePage } from "@/platform/pages";
import type { DynamicForm } from "@/types/dynamic";
import { removeDraft } from "./drafts";
import { filesOf, withFiles } from "./postForm";

/**
 * Uploads the files of a post, saves it and leads to the feed, where it stands first. `onSaved`
 * gets its id.
 */
export function usePublishing(onSaved?: (id: string) => void) {
  const page = usePage();
  const upload = createUploads({ folder: "up/dynamic/", failure: "上传图片时发生错误:" });

  async function save(form: DynamicForm) {
    const addresses = await upload(filesOf(form));
    return (
      addresses && answered($http($baseUrl.discoverPlate_dynamic_save, withFiles(form, addresses)))
    );
  }

  const publish = oneAtATime(async (form: DynamicForm) => {
    showLoading({ title: "上传图片中", mask: true, outlivesToasts: true });
    const reply = await save(form);
    hideLoading();
    if (!reply) return;
    if (reply.code !== 200) {
      $utils.showToast(`发生错误：${messageOf(reply.data)}`, "none", 5000);
      return;
    }
    onSaved?.(reply.data);
    if (form.publicStatus === 1) $utils.showToast("发布成功！（仅自己可见）", "none", 3000);
    else $utils.showToast("发布成功！", "success", 3000);
    appEvents.emit("setDynamicListRefreshTime", null);
    removeDraft(form.editType);
    await moveAfter(page, 1500, () => $utils.uniRouter({ url: "/pages/example/find-new" }));
  });
  return publish;
}
