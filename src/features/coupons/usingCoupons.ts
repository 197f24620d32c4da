import { $utils } from "@/common/ults";
import { isOnTop, type OpenedPage } from "@/platform/pages";
import { useUserStore } from "@/store";

/** The card opens the mini-program. Nothing follows when the user doesn't send it. */
export const shareCoupon = (id: string) =>
  $utils
    .share({
      miniProgram: {
        path: `/pages/home/coupon-details/coupon-details?id=${id}`,
        appPath: `/pages/my/coupon-details/coupon-details?id=${id}`,
      },
    })
    .catch(() => {});

export function spendOn(productId: string) {
  $utils.pathRouter({ url: `/pages/home/product-details/product-details?id=${productId}` });
}

/** Whoever isn't a member yet, or waits to start, has nothing to renew. */
export async function spendOnRenewal(page: OpenedPage, query = "") {
  const { userType } = await useUserStore().known();
  if (!isOnTop(page)) return;
  if (userType === 1 || userType === 2) $utils.showToast("只有会员才能去续费");
  else $utils.pathRouter({ url: `/pages/my/membership-renewal/membership-renewal${query}` });
}
