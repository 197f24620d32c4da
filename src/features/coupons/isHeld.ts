import type { ApiResponse } from "@/api";
import { foundIn } from "@/common/sendOnce";
import type { CouponLogDetail } from "@/types/coupon";
import { stateOf } from "./couponStates";

/** For `orDone`: whether the user has the coupon, and can use it. */
export const isHeld = (details: Promise<ApiResponse<CouponLogDetail>>) =>
  foundIn(details, (coupon) => coupon !== null && stateOf(coupon.status).action === "use");
