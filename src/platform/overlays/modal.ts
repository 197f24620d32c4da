import { shallowReactive } from "vue";

export interface Modal {
  title: string;
  content: string;
  showCancel: boolean;
  confirmText: string;
  cancelText: string;
  /** What the back key answers. It does nothing where there is no cancel button. */
  backAnswer: boolean;
  answer: (isConfirmed: boolean) => void;
}

/** Open dialogs, the latest last. */
export const modals = shallowReactive<Modal[]>([]);

/** Asks the user; true when confirmed. */
export function showModal({
  title = "",
  content = "",
  showCancel = true,
  confirmText = "确定",
  cancelText = "取消",
  backAnswer = false,
}: Partial<Omit<Modal, "answer">>): Promise<boolean> {
  return new Promise((resolve) => {
    const modal: Modal = {
      title,
      content,
      showCancel,
      confirmText,
      cancelText,
      backAnswer,
      answer(isConfirmed) {
        modals.splice(modals.indexOf(modal), 1);
        resolve(isConfirmed);
      },
    };
    modals.push(modal);
  });
}
