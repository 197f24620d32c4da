import { ref, shallowRef } from "vue";
import { $baseUrl, $http, answered, messageOf } from "@/api";
import { isLost, recordOf } from "@/api/replyRules";
import { lastAsked } from "@/common/lastAsked";
import { $utils } from "@/common/ults";
import type { AddressVo } from "@/types/address";
import type { NewOrder, PayByMoneyRequest, PayOrderInfo } from "@/types/checkout";
import { submitOrder } from "./submitOrder";

interface Wish {
  productId: string;
  specsId?: string;
  /** To start with; empty without one. */
  couponId: string;
}

/** What the buyer adds to the order. */
export type OrderNotes = Pick<PayByMoneyRequest, "formContent" | "orderNote" | "isAnonymous">;

/** A new order as the payment sheet takes it. */
export interface SubmittedOrder extends Omit<NewOrder, "orderId"> {
  money: number;
  /** It cost no money, and is done. */
  isPaid: boolean;
}

/** A server may give `orderId` for every order. */
function submitted({
  orderId,
  realMoney: money,
  ...order
}: NewOrder & { realMoney: number }): SubmittedOrder {
  const isPaid = money === 0 && !!orderId;
  return { ...order, id: isPaid ? orderId : order.id, money, isPaid };
}

const destination = ({ id, userName, mobile, address, fullAddress }: AddressVo) => ({
  addressId: id,
  addressText: [userName, mobile, address || fullAddress].join(" "),
});

/** An order before it is made: what it costs, where it goes, and its submission. */
export function createCheckout({ productId, specsId, couponId: firstCoupon }: Wish) {
  const info = shallowRef<PayOrderInfo>();
  /** Once there is one, it stays until the buyer picks another or deletes it. */
  const address = shallowRef<AddressVo | null>(null);
  const isLoading = ref(false);
  const hasFailed = ref(false);
  const ask = lastAsked();
  const askAddresses = lastAsked();
  /** The summary may still be about another one. */
  let chosenCoupon = firstCoupon;

  let newest: Promise<void> | undefined;
  const load = (couponId = chosenCoupon): Promise<void> => (newest = askFor(couponId));

  async function askFor(couponId: string): Promise<void> {
    chosenCoupon = couponId;
    const isNewest = ask();
    isLoading.value = true;
    const wanted = { couponId, productId, ...(specsId && { specsId }) };
    const reply = await recordOf(
      answered($http($baseUrl.showPayOrder, { ...wanted, isUseCoupon: couponId !== "" })),
    );
    if (!isNewest()) return;
    hasFailed.value = reply.code !== 200;
    if (reply.code === 200) {
      info.value = reply.data;
      address.value ??= reply.data.addressVo ?? null;
      const applied = reply.data.couponId ?? "";
      if (applied !== couponId) return load(applied);
    } else {
      $utils.showToast(`发生错误：${messageOf(reply.data)}`);
      if (reply.code === 501) chosenCoupon = info.value?.couponId ?? ""; // that one can't be had
    }
    isLoading.value = false;
  }

  /** Waits for a price that is on its way, and asks again for one that didn't come. */
  async function isPriced(): Promise<boolean> {
    if (!isLoading.value && hasFailed.value) void load();
    while (isLoading.value) await newest;
    return !hasFailed.value;
  }

  /** Drops an address that was deleted meanwhile. */
  async function checkAddress() {
    const isNewest = askAddresses();
    if (!address.value) return;
    const reply = await answered($http($baseUrl.allAddress));
    if (!isNewest()) return;
    if (reply.code !== 200) {
      if (!isLost(reply)) $utils.showToast(`获取地址列表发生错误:${messageOf(reply.data)}`);
      return;
    }
    if (!reply.data?.some(({ id }) => id === address.value?.id)) address.value = null;
  }

  /** The server says what is wrong; what has changed there shows with a fresh summary. */
  async function submit(notes: OrderNotes): Promise<SubmittedOrder | undefined> {
    const summary = info.value;
    if (!summary || isLoading.value) return undefined;
    const { couponId, expressType, shopNum, realPrice } = summary;
    const reply = await submitOrder({
      ...notes,
      productId,
      productNum: shopNum,
      ...(specsId && { specId: specsId }),
      ...(couponId && { couponId }),
      ...(expressType === 1 && address.value && destination(address.value)),
      realPrice,
    });
    if (reply.code === 200) return submitted(reply.data);
    $utils.showToast(messageOf(reply.data));
    void load();
    return undefined;
  }

  return {
    ...{ info, address, isLoading, hasFailed, load, isPriced, checkAddress, submit },
    chosenCoupon: () => chosenCoupon,
  };
}

export type Checkout = ReturnType<typeof createCheckout>;
