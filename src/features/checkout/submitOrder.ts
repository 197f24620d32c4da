import { $baseUrl, $http } from "@/api";
import { sendOnce } from "@/common/sendOnce";
import { findNewOrder } from "@/features/orders/newOrder";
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

/** It waits for its money, or never asked for any. One that was cancelled or paid is settled. */
const isOpen = ({ orderStatus, realMoney }: OrderListItem) =>
  orderStatus === 1 || (realMoney === 0 && orderStatus !== 0);

export const submitOrder = sendOnce<"order", NewOrder & { realMoney?: number }>({
  name: "order",
  send: ({ addressText, realPrice, ...order }) => $http($baseUrl.payByMoney, order, true),
  async find({ productNum }, since) {
    const reply = await findNewOrder(
      since,
      (order) => isOrderedHere[order.type] && order.amount === productNum && isOpen(order),
    );
    if (reply.code !== 200) return reply;
    if (!reply.data) return { ...reply, data: undefined };
    const { id, orderStatus } = reply.data;
    if (orderStatus !== 1) return { ...reply, data: { id, orderId: id } };
    const toPay = await $http($baseUrl.confirmPay, { orderId: id }, true);
    return toPay.code === 200
      ? { ...toPay, data: { ...toPay.data, huaBei: toPay.data.huaBeiList } }
      : toPay;
  },
  // The coupon that it took is missing from the next summary, and an edited address keeps its id.
  wishOf: ({ couponId, addressId, realPrice, ...wish }) => wish,
  suits: ({ realMoney = 0 }, { realPrice }) => realMoney <= realPrice,
  tell: () => "上一笔已在我的订单中，这一笔请再点一次提交",
});
