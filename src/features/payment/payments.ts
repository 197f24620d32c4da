import { $baseUrl, $http, answered, messageOf, quietly } from "@/api";
import { isCutOff } from "@/api/replyRules";
import { $utils } from "@/common/ults";
import { orderCameTo } from "@/features/orders/changeOrder";
import { showModal } from "@/platform/overlays";
import { CANCELLED, PhoneFailure, type PaymentProvider } from "@/platform/phone";
import { useUserStore } from "@/store";
import type { OrderStatus } from "@/types/order";
import { payment } from "./pay";
import { begin, end, lastOrder } from "./underWay";

const PAID: OrderStatus[] = [2, 3, 4, 5, 6, 7, 8, 9, 10];

interface Order {
  orderId: string;
  provider: PaymentProvider;
  /** Number of instalments. */
  stages: number | null;
}

/**
 * Takes the money for what is ordered on one page. It may have been taken though no answer told so,
 * and whoever was told that it failed may have ordered anew: nothing else is paid before that is known.
 * @param isWaitedFor false once the user has closed the payment or left the page
 */
export function createPayments(isRestored: boolean, isWaitedFor: () => boolean) {
  /** A payment leads on from the page that has asked for it, and disturbs no other. */
  let hasAsked = isRestored; // the phone may have closed the app meanwhile

  /** Gives the order that is paid, be it the former one. Without one, the user has been told why. */
  async function pay({ orderId, provider, stages }: Order): Promise<string | undefined> {
    const payer = await useUserStore().identified();
    if (payer.code !== 200) return say(payer.data);

    const former = lastOrder(payer.data.id);
    if (former && former !== orderId) {
      const look = await quietly(() => orderCameTo(former, PAID, true));
      if (!isWaitedFor()) return;
      if (isCutOff(look)) return say(look.data);
      if (look.code === 200 && look.data === null) {
        if (hasAsked || (await isEnough("上一笔订单已支付成功"))) return former;
        end(former); // asked about once
      }
      if (look.code !== 200 && (await isEnough("暂时查不到上一笔订单是否已支付"))) return;
    }
    if (!isWaitedFor()) return;

    const reply = await answered(
      provider === "wxpay"
        ? $http($baseUrl.wxPay, { orderId, payMode: "WX_APP", stages }, true)
        : $http($baseUrl.aliPay, { orderId, payMode: "ALIPAY_APP", stages }, true),
    );
    if (!isWaitedFor()) return;
    if (reply.code !== 200) {
      say(reply.data);
      return ifPaid(orderId);
    }
    const hadAsked = hasAsked;
    hasAsked = true;
    const takeBack = begin(payer.data.id, orderId);
    try {
      await payment(reply.data, provider);
      return orderId;
    } catch (failure) {
      if (failure instanceof PhoneFailure && failure.code === CANCELLED) {
        takeBack();
        hasAsked = hadAsked;
      }
      return undefined;
    }
  }

  /** The order that was last asked for, if its money was taken after all. */
  async function findPaid(): Promise<string | undefined> {
    if (!hasAsked) return;
    const { id } = await useUserStore().known();
    const last = lastOrder(id);
    return last && ifPaid(last);
  }
  return { pay, findPaid };
}

async function ifPaid(orderId: string) {
  const look = await quietly(() => orderCameTo(orderId, PAID));
  return look.code === 200 && look.data === null ? orderId : undefined;
}

const say = (reason: unknown) => void $utils.showToast(messageOf(reason));

const isEnough = (state: string) =>
  showModal({
    content: `${state}，这一笔还要支付吗？`,
    confirmText: "不用了",
    cancelText: "继续支付",
    backAnswer: true,
  });
