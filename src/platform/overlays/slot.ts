import { computed, nextTick, shallowReactive, shallowRef, watch } from "vue";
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

/** Pages that wait for a request, as often as they do. */
const masked = shallowReactive<(OpenedPage | undefined)[]>([]);
const isMaskedHere = computed(() => masked.includes(topPage()));

/** A toast and the sign of loading share one place: the later one takes it. */
export const slot = computed<SlotContent | undefined>(() => {
  const waiting = isMaskedHere.value ? { title: "", icon: "loading" as const } : undefined;
  const shown = toast.value || loadingHere.value || waiting;
  return (
    shown && { ...shown, mask: Boolean(waiting || loadingHere.value?.mask || toast.value?.mask) }
  );
});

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

export const shownToast = (): string | undefined => toast.value?.title;

/** Calls `act` when no toast and no sign of loading is left. */
export function onceSlotIsFree(act: () => void) {
  const stop = watch(slot, (content) => {
    if (content) return;
    stop();
    act();
  });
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

/** Keeps touches from the top page until the function that it returns is called. */
export function maskPage(): () => void {
  const page = topPage();
  toast.value = undefined;
  masked.push(page);
  return () => void masked.splice(masked.indexOf(page), 1);
}
