import { watch } from "vue";
import { lineReturns } from "@/platform/line";

/** The server can be reached again, after a request had got no answer. */
export function onLineBack(act: () => unknown) {
  watch(lineReturns, () => act());
}
