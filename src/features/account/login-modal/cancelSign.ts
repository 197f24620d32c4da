import { onBeforeUnmount, shallowReactive } from "vue";
import { usePage, type OpenedPage } from "@/platform/pages";

const withoutCancelSign = shallowReactive(new Set<OpenedPage>());

/** For a page that is of no use without a sign-in: its prompt is left with the page alone. */
export function hideCancelSign() {
  const page = usePage();
  withoutCancelSign.add(page);
  onBeforeUnmount(() => withoutCancelSign.delete(page));
}

export const hasCancelSign = (page: OpenedPage): boolean => !withoutCancelSign.has(page);
