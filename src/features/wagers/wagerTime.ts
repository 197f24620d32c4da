import { ref } from "vue";
import { $utils } from "@/common/ults";
import { useClosing } from "@/platform/phone";

/** Until the sample wager begins, or its watching ends. */
const SAMPLE_MS = 108_000_000;

export function timeText(ms: number): string {
  const seconds = Math.max(0, Math.round(ms / 1000));
  const [days, hours] = [Math.floor(seconds / 86_400), Math.floor(seconds / 3600) % 24];
  const minutes = Math.floor(seconds / 60) % 60;
  return `${days}天${$utils.formatNumber(hours)}时${minutes}分${seconds % 60}秒`;
}

/** Counts down once a second, for all that show it. */
export function useWagerTime() {
  const end = Date.now() + SAMPLE_MS;
  const time = ref(timeText(SAMPLE_MS));
  const ticking = setInterval(() => (time.value = timeText(end - Date.now())), 1000);
  useClosing()(() => clearInterval(ticking));
  return time;
}
