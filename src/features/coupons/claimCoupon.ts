import { $baseUrl, $http, messageOf } from "@/api";
import { oneAtATime } from "@/common/oneAtATime";
import { orDone } from "@/common/orDone";
import { $utils } from "@/common/ults";
import { isHeld } from "@/features/coupons/isHeld";
import type { CouponInfo } from "@/types/coupon";

/**
 * Claims a coupon; `done` hears when it is the user's. A failure shows, and `lookAgain` then finds
 * out: it may be his all the same, by this claim or an earlier one.
 */
export const couponClaim = (done: (coupon: CouponInfo) => void, lookAgain: () => unknown) =>
  oneAtATime(async (coupon: CouponInfo) => {
    const wish = { couponId: coupon.id };
    const reply = await orDone(
      () => $http($baseUrl.productCoupon, wish, true),
      () => isHeld($http($baseUrl.getCouponTplDetail, wish, true)),
    );
    if (reply.code !== 200) {
      $utils.showToast(messageOf(reply.data));
      lookAgain();
      return;
    }
    coupon.couponStatus = 1;
    done(coupon);
  });
