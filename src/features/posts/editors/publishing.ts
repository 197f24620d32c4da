import { onBeforeUnmount, ref, type Ref } from "vue";
import { messageOf } from "@/api";
import { appEvents } from "@/common/appEvents";
import { createUploads } from "@/common/fileUploads";
import { oneAtATime } from "@/common/oneAtATime";
import { $utils } from "@/common/ults";
import { hideLoading, showLoading } from "@/platform/overlays";
import { moveAfter, usePage } from "@/platform/pages";
import { useUserStore } from "@/store";
import type { DynamicForm, MaterialItem } from "@/types/dynamic";
import { removePublished } from "./drafts";
import { filesOf, withFiles, wordingOf } from "./postForm";
import { savePost } from "./savePost";

interface Post {
  /** What the editor keeps as its draft. */
  form: DynamicForm;
  /** Pictures that the draft doesn't hold. */
  photos?: MaterialItem[];
  /** Hears the id of the post. */
  onSaved?: (id: string) => void;
}

const upload = createUploads({ folder: "up/dynamic/", failure: "上传图片时发生错误:" });

async function save(written: DynamicForm) {
  const { token } = useUserStore();
  const addresses = await upload(filesOf(written));
  const hasChangedHands = useUserStore().token !== token;
  if (!addresses || hasChangedHands) return undefined;
  return savePost({ written, sent: withFiles(written, addresses) });
}

/**
 * Uploads the files of a post and saves it. One at a time for all editors: whoever leaves one and
 * opens it again finds his text there, and can't send it a second time.
 */
export const publish = oneAtATime(async ({ form, photos, onSaved }: Post) => {
  showLoading({ title: "上传图片中", mask: true, outlivesToasts: true });
  const reply = await save(photos ? { ...form, mediaList: photos } : form);
  hideLoading();
  if (!reply) return;
  if (reply.code !== 200) {
    $utils.showToast(`发生错误：${messageOf(reply.data)}`, "none", 5000);
    return;
  }
  onSaved?.(reply.data);
  if (form.publicStatus === 1) $utils.showToast("发布成功！（仅自己可见）", "none", 3000);
  else $utils.showToast("发布成功！", "success", 3000);
  appEvents.emit("postPublished", form);
  removePublished(form);
  appEvents.emit("setDynamicListRefreshTime", null);
});

/**
 * For a page that has a post in hand: once just that is published, from wherever, the page clears
 * it and leads to the feed, where it stands first. Whoever has written on stays, with his text.
 */
export function useLeaveOncePublished(form: Ref<DynamicForm>, clear?: () => unknown) {
  const page = usePage();
  const isPublished = ref(false);

  async function leave(published: DynamicForm) {
    if (wordingOf(form.value) !== wordingOf(published)) return;
    isPublished.value = true;
    clear?.();
    const cleared = wordingOf(form.value);
    await moveAfter(
      page,
      1500,
      () =>
        wordingOf(form.value) === cleared && $utils.uniRouter({ url: "/pages/example/find-new" }),
    );
  }
  onBeforeUnmount(appEvents.on("postPublished", leave));
  return isPublished;
}
