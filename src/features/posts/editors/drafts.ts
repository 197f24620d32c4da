import { nextTick, ref, watch, type Ref } from "vue";
import { phone } from "@/platform/phone";
import { ownStorage, useUserStore } from "@/store";
import type { DynamicForm } from "@/types/dynamic";
import { emptyForm, filesOf, withDraft, wordingOf, type EditType } from "./postForm";

export const draftKey = (editType: EditType) =>
  `dynamic-publicGraphic-editType${editType}` as const;

/** Takes a draft away, and the pictures that were kept for it. */
function removeDraft(editType: EditType) {
  const draft = ownStorage.read(draftKey(editType));
  ownStorage.remove(draftKey(editType));
  if (draft) removeFiles(filesOf(draft));
}

/** Takes away the draft of what has been published; one that was written on stays. */
export function removePublished(published: DynamicForm) {
  const draft = ownStorage.read(draftKey(published.editType));
  if (draft && wordingOf(draft) === wordingOf(published)) removeDraft(published.editType);
}

const removeFiles = (files: string[]) =>
  files.filter(phone.files.isLocal).forEach((file) => void phone.files.remove(file));

interface Draft {
  form: Ref<DynamicForm>;
  clear(): Promise<void>;
}

/** The form of an editor. It stays on the phone, as it is written, until it is published. */
export function useDraft(editType: EditType): Draft {
  const key = draftKey(editType);
  const form = ref(emptyForm(editType));
  let isKept = false;

  async function restore() {
    await useUserStore().known();
    const draft = ownStorage.read(key);
    isKept = true;
    if (draft) form.value = withDraft(form.value, draft);
  }
  void restore();

  watch(
    form,
    (written) => {
      if (!isKept) return;
      const former = ownStorage.read(key);
      ownStorage.write(key, written);
      const files = filesOf(written);
      if (former) removeFiles(filesOf(former).filter((file) => !files.includes(file)));
    },
    { deep: true },
  );

  return {
    form,
    async clear() {
      isKept = false;
      form.value = emptyForm(editType);
      removeDraft(editType);
      await nextTick();
      isKept = true;
    },
  };
}
