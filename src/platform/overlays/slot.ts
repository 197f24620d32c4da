import { computed, nextTick, shallowRef } from "vue";
import type { OpenedPage } from "../pages/openedPage";
import { topPage } from "../pages/pageStack";

export type ToastIcon = "none" | "success" | "error" | "loading";

export interface SlotContent {
  title: string;
  icon: ToastIcon;
  /** Keeps touches from the page. */
  mask: boolean;
}
interface Loading extends SlotContent {
  outlivesToasts: boolean;
  /** Over which it was raised: it keeps nobody from using another one. */
  page: OpenedPage | undefined;
}

const toast = shallowRef<SlotContent>();
const loading = shallowRef<Loading>();
const loadingHere = computed(() => (loading.value?.page === topPage() ? loading.value : undefined));

/** A toast and the sign of loading share one place: the later one takes it. */
export const slot = computed<SlotContent | undefined>(() =>
  toast.value && loadingHere.value?.mask
    ? { ...toast.value, mask: true }
    : toast.value || loadingHere.value,
);

let timer: ReturnType<typeof setTimeout> | undefined;

/** Resolves once the toast is up. */
export async function showToast({
  title,
  icon = "none",
  duration = 1500,
  mask = false,
}: {
  title: string;
  icon?: ToastIcon;
  duration?: number;
  mask?: boolean;
}): Promise<void> {
  clearTimeout(timer);
  if (!loading.value?.outlivesToasts) loading.value = undefined;
  toast.value = { title, icon, mask };
  timer = setTimeout(() => (toast.value = undefined), duration);
  await nextTick();
}

export function hideToast() {
  toast.value = undefined;
}

/** `outlivesToasts`: only `hideLoading` ends it, not the next toast. */
export function showLoading({ title = "", mask = false, outlivesToasts = false } = {}) {
  toast.value = undefined;
  loading.value = { title, icon: "loading", mask, outlivesToasts, page: topPage() };
}

/** Leaves a toast standing. */
export function hideLoading() {
  loading.value = undefined;
}
