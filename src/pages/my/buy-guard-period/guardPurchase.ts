import { computed, ref, shallowRef } from "vue";
import { $baseUrl, $http } from "@/api";
import { lastAsked } from "@/common/lastAsked";
import { orSayLost } from "@/common/orSayLost";
import type { GuardOffer } from "@/types/guardPeriod";
import { orderGuardDays } from "./orderGuardDays";

/** The days on offer, and their order. An offer counts only for the coin choice it was made for. */
export function createGuardPurchase() {
  const usesCoins = ref(true);
  const place = ref(0);
  const offer = shallowRef<GuardOffer & { usesCoins: boolean }>();
  const isLoading = ref(false);
  const begin = lastAsked();

  const packages = computed(() => offer.value?.guardList ?? []);
  const isCurrent = computed(() => offer.value?.usesCoins === usesCoins.value);

  async function load() {
    const isLast = begin();
    const wanted = usesCoins.value;
    isLoading.value = true;
    const reply = await orSayLost($http($baseUrl.getBuyGuardInfo, { isUsePoint: wanted }));
    if (!isLast()) return;
    isLoading.value = false;
    if (reply.code === 200) offer.value = { ...reply.data, usesCoins: wanted };
  }

  function toggleCoins() {
    usesCoins.value = !usesCoins.value;
    return load();
  }

  /** Gives the order that is to be paid. */
  async function order() {
    if (!isCurrent.value) {
      if (!isLoading.value) await load();
      return undefined;
    }
    const chosen = packages.value[place.value];
    if (!chosen || !offer.value) return undefined;
    const reply = await orSayLost(
      orderGuardDays({
        discountMoney: chosen.discountMoney,
        discountPoint: usesCoins.value ? chosen.discountOfPoint : 0,
        guardDays: chosen.day,
        productId: offer.value.productId,
        realPay: chosen.realMoney,
        specId: chosen.specId,
      }),
    );
    if (reply.code === 200) return reply.data;
    void load();
    return undefined;
  }

  return {
    usesCoins,
    place,
    packages,
    isCurrent,
    chosen: computed(() => packages.value[place.value]),
    coins: computed(() => offer.value?.pointBalance ?? 0),
    load,
    toggleCoins,
    order,
  };
}
