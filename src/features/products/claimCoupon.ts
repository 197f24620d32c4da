import { $baseUrl, $http, answered, messageOf } from "@/api";
import { oneAtATime } from "@/common/oneAtATime";
import { $utils } from "@/common/ults";
import type { CouponInfo } from "@/types/coupon";

/**
 * Claims a coupon; `done` hears when it is the user's. A failure shows, and `lookAgain` then finds
 * out: it may be his all the same, by this claim or an earlier one.
 */
export const couponClaim = (done: (coupon: CouponInfo) => void, lookAgain: () => unknown) =>
  oneAtATime(async (coupon: CouponInfo) => {
    const reply = await answered($http($baseUrl.productCoupon, { couponId: coupon.id }, true));
    if (reply.code !== 200) {
      $utils.showToast(messageOf(reply.data));
      lookAgain();
      return;
    }
    coupon.couponStatus = 1;
    done(coupon);
  });
