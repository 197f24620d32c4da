import { isNeverSent } from "@/api/replyRules";
import { tellOnce } from "@/api/toldLosses";
import * as overlays from "@/platform/overlays";

export function showToast(title: string, icon: overlays.ToastIcon = "none", duration = 1500) {
  // The sign-in prompt has said it. A toast would have ended the loading mask.
  if (isNeverSent(title)) overlays.hideLoading();
  else tellOnce(title, () => void overlays.showToast({ title, icon, duration }));
}
