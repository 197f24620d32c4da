import { $baseUrl, $http, answered, messageOf } from "@/api";
import { oneAtATime } from "@/common/oneAtATime";
import { $utils } from "@/common/ults";
import type { CouponInfo } from "@/types/coupon";

/** Claims a coupon; `done` hears when it is the user's, a refusal shows. */
export const couponClaim = (done: (coupon: CouponInfo) => void) =>
  oneAtATime(async (coupon: CouponInfo) => {
    const reply = await answered($http($baseUrl.productCoupon, { couponId: coupon.id }, true));
    if (reply.code !== 200) {
      $utils.showToast(messageOf(reply.data));
      return;
    }
    coupon.couponStatus = 1;
    done(coupon);
  });
