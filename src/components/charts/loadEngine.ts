import { ref, shallowRef } from "vue";
import { findNewRelease } from "@/platform/serverCheck";

/** The drawing code, once it has come, for all charts. */
export const engine = shallowRef<typeof import("./engine")>();
export const hasFailed = ref(false);

export async function tryAgain() {
  await loadEngine();
  if (hasFailed.value) await findNewRelease();
}

export async function loadEngine() {
  hasFailed.value = false;
  try {
    engine.value = await import("./engine");
  } catch {
    hasFailed.value = true;
  }
}
