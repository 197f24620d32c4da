import { hideSubWindow, setBarColors } from "@/platform/pages";
import type { PreviewMediaClose } from "../appEvents";

/** Gives the page back its bar, and hides the viewer that has closed. */
export function watchPreviewMediaClose(
  message?: PreviewMediaClose,
  followUp?: (message: PreviewMediaClose) => void,
) {
  setBarColors({ text: "black", background: "#ffffff" });
  if (!message) return;
  if (message.subWindowId) hideSubWindow(message.subWindowId, "fade-out");
  followUp?.(message);
}
