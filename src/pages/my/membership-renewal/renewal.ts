import { computed, ref, shallowRef } from "vue";
import { $baseUrl, $http, answered, messageOf } from "@/api";
import { lastAsked } from "@/common/lastAsked";
import { $utils } from "@/common/ults";
import type { OrderToPay, RenewPreview } from "@/types/checkout";
import type { RenewWare, SpecInfo } from "@/types/product";
import { orderRenewal } from "./orderRenewal";

/** One kind of coupon, and the user's own piece of it. Both are empty without one. */
export interface ChosenCoupon {
  id: string;
  logId: string;
}

/** A renewal before it is ordered: what, with which coupon, for how much. */
export function createRenewal() {
  const selectWare = shallowRef<RenewWare | null>(null);
  const selectSpec = shallowRef<SpecInfo | null>(null);
  const coupon = shallowRef<ChosenCoupon>({ id: "", logId: "" });
  const model = shallowRef<RenewPreview>({});
  const isLoading = ref(false);
  /** The sums are those of this choice. */
  let hasSums = false;
  let isRecommending = false;
  /** The product that the coupon was last held against. */
  let pricedWareId = "";
  const ask = lastAsked();

  /** With a recommendation, the server's pick takes the place of the user's coupon. */
  async function preview(isRecommended = false) {
    const isNewest = ask();
    isRecommending = isRecommended;
    isLoading.value = selectWare.value !== null;
    hasSums = false;
    if (!selectWare.value) return;
    const productId = selectWare.value.id;
    const reply = await answered(
      $http($baseUrl.showRenewOrder, {
        amount: 1,
        couponId: coupon.value.id,
        isUsePoint: false,
        isUseCoupon: isRecommended || coupon.value.id !== "",
        productId,
        specsId: selectSpec.value?.id ?? null,
      }),
    );
    if (!isNewest()) return;
    isLoading.value = false;
    if (reply.code !== 200) {
      $utils.showToast(`获取续费信息发生错误:${messageOf(reply.data)}`);
      return;
    }
    model.value = reply.data ?? {};
    hasSums = true;
    pricedWareId = productId;
    if (isRecommended) {
      coupon.value = { id: reply.data.couponId ?? "", logId: reply.data.couponLogId ?? "" };
    }
  }

  /** Asks again for sums that didn't come, and for the coupon that they would have brought. */
  async function isPriced(): Promise<boolean> {
    if (!hasSums && !isLoading.value) await preview(isRecommending);
    return hasSums;
  }

  return {
    selectWare,
    selectSpec,
    coupon,
    model,
    isLoading,
    preview,
    isPriced,
    isComplete: computed(() => selectWare.value?.isSpec === 0 || selectSpec.value !== null),

    choose(ware: RenewWare | null) {
      selectWare.value = ware;
      selectSpec.value = null;
      // A coupon may be no good for another product: the server then picks one that is.
      void preview(coupon.value.id !== "" && ware?.id !== pricedWareId);
    },
    chooseSpec(spec: SpecInfo) {
      selectSpec.value = spec;
      void preview(true);
    },
    useCoupon(chosen: ChosenCoupon) {
      coupon.value = chosen;
      void preview();
    },

    async order(): Promise<OrderToPay | undefined> {
      if (!selectWare.value || isLoading.value) return undefined;
      if (!hasSums) {
        await preview(isRecommending);
        return undefined;
      }
      const reply = await orderRenewal({
        amount: 1,
        couponId: coupon.value.id,
        isPoint: false,
        productId: selectWare.value.id,
        realPrice: model.value.realPrice ?? 0,
        specId: selectSpec.value?.id ?? null,
      });
      if (reply.code === 200) return reply.data;
      $utils.showToast(messageOf(reply.data));
      // Its coupon may have gone to another order.
      if (coupon.value.id) void preview(true);
      return undefined;
    },
  };
}
