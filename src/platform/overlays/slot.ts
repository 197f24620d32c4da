import { nextTick, shallowRef } from "vue";

export type ToastIcon = "none" | "success" | "error" | "loading";

export interface SlotContent {
  kind: "toast" | "loading";
  title: string;
  icon: ToastIcon;
  /** Keeps touches from the page. */
  mask: boolean;
}

/** A toast and the loading mask share one place: the later one takes it. */
export const slot = shallowRef<SlotContent>();

let timer: ReturnType<typeof setTimeout> | undefined;

function show(content: SlotContent) {
  clearTimeout(timer);
  slot.value = content;
}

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
  show({ kind: "toast", title, icon, mask });
  timer = setTimeout(() => (slot.value = undefined), duration);
  await nextTick();
}

export function showLoading({ title = "", mask = false }: { title?: string; mask?: boolean } = {}) {
  show({ kind: "loading", title, icon: "loading", mask });
}

/** Leaves a toast standing that has taken the mask's place. */
export function hideLoading() {
  if (slot.value?.kind === "loading") slot.value = undefined;
}
