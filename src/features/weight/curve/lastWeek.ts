import { $utils } from "@/common/ults";
import type { CurveRequest } from "@/types/weightRecord";

/** Today and the six days before. */
export const lastWeek = (): CurveRequest => ({
  starDateTime: $utils.fun_date(-6),
  endDateTime: $utils.serverDay(),
  type: 1,
});
