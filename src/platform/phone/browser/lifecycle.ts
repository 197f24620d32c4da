/*
 * Splits the document's single visibilitychange event into a show and a hide subscription, each
 * handing back the function that ends it.
 */
import type { LifecycleService } from "../phone";

const onVisibility = (state: DocumentVisibilityState) => (listener: () => void) => {
  const tell = () => {
    if (document.visibilityState === state) listener();
  };
  document.addEventListener("visibilitychange", tell);
  return () => document.removeEventListener("visibilitychange", tell);
};

export const browserLifecycle: LifecycleService = {
  onShow: onVisibility("visible"),
  onHide: onVisibility("hidden"),
};
