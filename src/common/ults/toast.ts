import * as overlays from "@/platform/overlays";

export function showToast(title: string, icon: overlays.ToastIcon = "none", duration = 1500) {
  void overlays.showToast({ title, icon, duration });
}
