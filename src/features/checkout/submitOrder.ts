import { $baseUrl, $http } from "@/api";
import { sendOnce } from "@/common/sendOnce";
import { findNewOrder } from "@/features/orders/newOrder";
import type { NewOrder } from "@/types/checkout";

/** Orders of theirs come from other pages. */
const otherTypes = ["RenewVIP", "GuardPeriod"];

export const submitOrder = sendOnce<"order", NewOrder & { realMoney?: number }>({
  name: "order",
  send: (order) => $http($baseUrl.payByMoney, order, true),
  async find({ productNum }, since) {
    const reply = await findNewOrder(
      since,
      ({ type, amount }) => !otherTypes.includes(type) && amount === productNum,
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
  // The coupon that it took is missing from the next summary.
  wishOf: ({ productId, specId, productNum }) => [productId, specId, productNum],
  tell: () => "上一笔订单已提交成功，可在我的订单中查看",
});
