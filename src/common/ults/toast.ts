import { isNeverSent } from "@/api/replyRules";
import * as overlays from "@/platform/overlays";

export function showToast(title: string, icon: overlays.ToastIcon = "none", duration = 1500) {
  if (isNeverSent(title)) return;
  void overlays.showToast({ title, icon, duration });
}
