import { $baseUrl, $http } from "@/api";
import { recordOf } from "@/api/replyRules";
import { sendOnce } from "@/common/sendOnce";
import { findNewOrder, ORDERED } from "@/features/orders/newOrder";
import type { NewOrder } from "@/types/checkout";
import type { OrderListItem, OrderType } from "@/types/order";

/** All others come from pages of their own. */
const isOrderedHere: Record<OrderType, boolean> = {
  NewVIP: true,
  Ordinary: true,
  Course: true,
  Exchange: true,
  RenewVIP: false,
  GuardPeriod: false,
  Dream: false,
  SupportDream: false,
  ActingCard: false,
};

/** It waits for its money, or was to cost none and isn't cancelled. */
const isOpen = ({ orderStatus, realMoney }: OrderListItem, realPrice: number) =>
  realPrice === 0 ? realMoney === 0 && orderStatus !== 0 : orderStatus === 1;

export const submitOrder = sendOnce<"order", NewOrder & { realMoney: number }>({
  name: "order",
  async send({ addressText, realPrice, ...order }) {
    const reply = await recordOf($http($baseUrl.payByMoney, order, true));
    return reply.code === 200 ? { ...reply, data: { ...reply.data, realMoney: realPrice } } : reply;
  },
  async find({ productNum, realPrice }, since) {
    const reply = await findNewOrder(
      since,
      (order) =>
        isOrderedHere[order.type] && order.amount === productNum && isOpen(order, realPrice),
    );
    if (reply.code !== 200) return reply;
    if (!reply.data) return { ...reply, data: undefined };
    const { id, orderStatus } = reply.data;
    if (orderStatus !== 1) return { ...reply, data: { id, orderId: id, realMoney: 0 } };
    const toPay = await $http($baseUrl.confirmPay, { orderId: id }, true);
    return toPay.code === 200
      ? { ...toPay, data: { ...toPay.data, huaBei: toPay.data.huaBeiList } }
      : toPay;
  },
  // The coupon that it took is missing from the next summary, and an edited address keeps its id.
  wishOf: ({ couponId, addressId, realPrice, ...wish }) => wish,
  suits: ({ realMoney }, { realPrice }) => realMoney <= realPrice,
  isPaid: ({ realPrice }) => realPrice === 0, // in beans, or by a coupon
  // Nobody is asked to tap again for what is paid.
  tell: ({ realPrice }) =>
    realPrice === 0
      ? "上一笔订单已提交成功，可在我的订单中查看"
      : "上一笔已在我的订单中，这一笔请再点一次提交",
  tellLeaver: ORDERED,
});
