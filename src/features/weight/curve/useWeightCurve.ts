import { ref, shallowRef } from "vue";
import { $baseUrl, $http, answered } from "@/api";
import { lastAsked } from "@/common/lastAsked";
import type { CurveRequest, WeightCurvePoint } from "@/types/weightRecord";

/** The weight over the period that was asked for last. */
export function useWeightCurve() {
  const curve = shallowRef<{ period: CurveRequest; points: WeightCurvePoint[] }>();
  const hasFailed = ref(false);
  const begin = lastAsked();

  async function load(period: CurveRequest) {
    const isLast = begin();
    hasFailed.value = false;
    const reply = await answered($http($baseUrl.getWeightCurve, period));
    if (!isLast()) return reply;
    if (reply.code === 200) {
      curve.value = { period, points: reply.data ?? [] };
    } else if (JSON.stringify(curve.value?.period) !== JSON.stringify(period)) {
      curve.value = undefined; // or it would pass for the one that is missing
      hasFailed.value = true;
    }
    return reply;
  }

  return { curve, hasFailed, load };
}
