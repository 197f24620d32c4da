import { inject, onBeforeMount, onBeforeUnmount, type InjectionKey } from "vue";
import type { HookName, OpenedPage, PageHook } from "./openedPage";
import type { Query } from "./query";

export const pageKey: InjectionKey<OpenedPage> = Symbol("page");

/** The page that the calling component stands on. */
export function usePage(): OpenedPage {
  const page = inject(pageKey);
  if (!page) throw new Error("This component stands on no page");
  return page;
}

/**
 * Once, before the component is drawn, with the query as it was sent. A restored page stood open
 * before a reload: what its query sets going has been done.
 */
export function onLoad(handler: (query: Query, page: { isRestored: boolean }) => void) {
  const page = usePage();
  onBeforeMount(() => handler(page.query, page));
}

const hook =
  <Name extends HookName>(name: Name) =>
  (handler: PageHook<Name>) => {
    onBeforeUnmount(usePage().hook(name, handler));
  };

/** Each time the user comes to see the page, also when the app returns from the background. */
export const onShow = hook("show");
/** Once, after the first show, with the page drawn. */
export const onReady = hook("ready");
export const onHide = hook("hide");
/** The page is closed for good. */
export const onUnload = hook("unload");
export const onReachBottom = hook("reachBottom");
export const onPageScroll = hook("pageScroll");
export const onPullDownRefresh = hook("pullDownRefresh");
/** The phone's back key, or the bar's arrow. Return true to keep the page. */
export const onBackPress = hook("backPress");
/** What a share of this page carries. */
export const onShareContent = hook("shareContent");
