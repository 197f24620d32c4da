import { onBeforeUnmount, ref } from "vue";
import { $baseUrl, $http, answered, messageOf } from "@/api";
import { appEvents } from "@/common/appEvents";
import { oneAtATime } from "@/common/oneAtATime";
import { $utils } from "@/common/ults";
import { couponClaim } from "@/features/products/claimCoupon";
import { encodeQuery, isOnTop, onShow, usePage } from "@/platform/pages";
import type { CouponInfo } from "@/types/coupon";
import type { Checkout } from "./checkout";

const EDITOR = "/pages/home/address-edit/address-edit?isFromConfirmOrder=true";

/** What both order pages do with addresses and coupons. */
export function useCheckoutPage(checkout: Checkout) {
  const page = usePage();
  const { info, address } = checkout;

  onShow(() => {
    void checkout.load();
    void checkout.checkAddress();
  });
  onBeforeUnmount(appEvents.on("getAddressFromAddressList", (picked) => (address.value = picked)));
  onBeforeUnmount(appEvents.on("getAddressFromAddressEdit", (saved) => (address.value = saved)));

  const pickAddress = oneAtATime(async () => {
    const reply = await answered($http($baseUrl.allAddress));
    if (!isOnTop(page)) return;
    if (reply.code !== 200) {
      $utils.showToast(`获取收货地址列表发生错误:${messageOf(reply.data)}`);
      return;
    }
    const url = reply.data?.length ? "/pages/home/address-list/address-list" : EDITOR;
    $utils.pathRouter({ url });
  });
  function editAddress() {
    if (address.value) $utils.pathRouter({ url: `${EDITOR}&info=${encodeQuery(address.value)}` });
  }

  const isShowCouponPop = ref(false);
  const tempCouponId = ref("");
  function openCoupons() {
    tempCouponId.value = info.value?.couponId ?? "";
    isShowCouponPop.value = true;
  }
  const claim = couponClaim(({ id }) => void checkout.load(id));
  function tapCoupon(coupon: CouponInfo) {
    const { id, couponStatus } = coupon;
    if (couponStatus === 1) tempCouponId.value = id === tempCouponId.value ? "" : id;
    else if (couponStatus === 2) $utils.showToast("金额未达门槛,本单不可用!");
    else void claim(coupon);
  }
  function useCoupon() {
    isShowCouponPop.value = false;
    void checkout.load(tempCouponId.value);
  }

  return {
    pickAddress,
    editAddress,
    isShowCouponPop,
    tempCouponId,
    openCoupons,
    tapCoupon,
    useCoupon,
  };
}
