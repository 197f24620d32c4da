import { $baseUrl, $http, answered, messageOf, quietly } from "@/api";
import { endsSignIn } from "@/api/replyRules";
import { $utils } from "@/common/ults";
import { inTime } from "@/common/wait";
import { orderCameTo } from "@/features/orders/changeOrder";
import { maskPage, showModal } from "@/platform/overlays";
import { CANCELLED, PhoneFailure, type PaymentProvider } from "@/platform/phone";
import { useUserStore } from "@/store";
import type { OrderStatus } from "@/types/order";
import { payment } from "./pay";
import { begin, end, openOrders } from "./underWay";

const PAID: OrderStatus[] = [2, 3, 4, 5, 6, 7, 8, 9, 10];

interface Order {
  orderId: string;
  provider: PaymentProvider;
  /** Number of instalments. */
  stages: number | null;
}

/**
 * Takes the money for what is ordered on one page. It may have been taken though no answer told so,
 * and whoever was told that it failed may have ordered anew: before anything else is paid, she hears
 * what became of it.
 * @param isWaitedFor false once the user has closed the payment or left the page
 */
export function createPayments(isRestored: boolean, isWaitedFor: () => boolean) {
  /** Orders that were paid for here. They lead on from this page, and disturb no other. */
  const asked = new Set<string>();
  /** Orders that can't be looked at: the user has decided here to pay another one all the same. */
  const passedOver = new Set<string>();

  /** Undefined: the user pays another one, whatever became of these. */
  async function enoughOf(orders: string[]): Promise<{ paid?: string } | undefined> {
    const unmask = maskPage();
    const states = await Promise.all(orders.map(isPaid)).finally(unmask);
    if (!isWaitedFor()) return {};
    const paid = orders.find((_, place) => states[place]);
    if (paid) {
      if (await isEnough("上一笔订单已支付成功")) return { paid };
      end(paid);
    }
    const unclear = orders.filter((_, place) => states[place] === undefined);
    if (unclear.length > 0) {
      if (await isEnough("暂时查不到上一笔订单是否已支付")) return {};
      for (const id of unclear) passedOver.add(id);
    }
    return undefined;
  }

  /** Gives the order that is paid, be it a former one. Without one, the user has been told why. */
  async function pay({ orderId, provider, stages }: Order): Promise<string | undefined> {
    const payer = await inTime(useUserStore().identified());
    const payerId = payer?.code === 200 ? payer.data.id : undefined;

    const others = openOrders(payerId).filter((id) => id !== orderId && !passedOver.has(id));
    const enough = others.length > 0 ? await enoughOf(others) : undefined;
    if (enough) return enough.paid;
    if (!isWaitedFor()) return;

    const reply = await answered(
      provider === "wxpay"
        ? $http($baseUrl.wxPay, { orderId, payMode: "WX_APP", stages }, true)
        : $http($baseUrl.aliPay, { orderId, payMode: "ALIPAY_APP", stages }, true),
    );
    if (!isWaitedFor()) return;
    if (reply.code !== 200) {
      say(reply.data);
      return (await isPaid(orderId)) ? orderId : undefined;
    }
    asked.add(orderId);
    const takeBack = begin(orderId, payerId);
    try {
      await payment(reply.data, provider);
      return orderId;
    } catch (failure) {
      if (failure instanceof PhoneFailure && failure.code === CANCELLED) takeBack();
      return undefined;
    }
  }

  /** An order that was paid for here, or before the phone closed the app, if its money was taken after all. */
  async function findPaid(): Promise<string | undefined> {
    if (!isRestored && asked.size === 0) return;
    const { id } = await useUserStore().known();
    for (const orderId of openOrders(id)) {
      if ((isRestored || asked.has(orderId)) && (await isPaid(orderId))) return orderId;
    }
  }
  return { pay, findPaid };
}

/** Undefined where nobody can tell. Without a sign-in nothing can be paid anyway. */
async function isPaid(orderId: string): Promise<boolean | undefined> {
  const look = await inTime(quietly(() => orderCameTo(orderId, PAID)));
  if (look && endsSignIn(look)) return false;
  return look?.code === 200 ? look.data === null : undefined;
}

const say = (reason: unknown) => void $utils.showToast(messageOf(reason));

const isEnough = (state: string) =>
  showModal({
    content: `${state}，这一笔还要支付吗？`,
    confirmText: "不用了",
    cancelText: "继续支付",
    backAnswer: true,
  });
