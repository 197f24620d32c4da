import { shallowRef } from "vue";
import { onHide } from "@/platform/pages";
import { useClosing, type Recording } from "@/platform/phone";
import { createTimedTake, idle } from "./timedTake";

interface Options {
  start: () => Promise<Recording>;
  recorded: (path: string) => void;
  failed: (failure: unknown) => void;
}

/** A take that ends with its page, and stops when the page is out of sight. */
export function useTimedTake(options: Options) {
  const state = shallowRef(idle);
  const take = createTimedTake({ ...options, changed: (now) => (state.value = now) });
  useClosing()(take.drop);
  onHide(() => void take.stop());
  return { ...take, state };
}
