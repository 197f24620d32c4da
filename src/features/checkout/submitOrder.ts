import { $baseUrl, $http } from "@/api";
import { sendOnce } from "@/common/sendOnce";
import { findNewOrder } from "@/features/orders/newOrder";
import type { NewOrder } from "@/types/checkout";

export const submitOrder = sendOnce<"order", NewOrder & { realMoney?: number }>({
  name: "order",
  send: (order) => $http($baseUrl.payByMoney, order, true),
  async find({ productNum }, since) {
    const reply = await findNewOrder(
      since,
      ({ type, amount }) => !["RenewVIP", "GuardPeriod"].includes(type) && amount === productNum,
    );
    if (reply.code !== 200 || !reply.data) return { ...reply, data: undefined };
    const { id, isPaid, weAppOpenId, huaBeiList } = reply.data;
    return {
      ...reply,
      data: isPaid ? { id, orderId: id } : { id, weAppOpenId, huaBei: huaBeiList },
    };
  },
  tell: () => "上一笔订单已提交成功，可在我的订单中查看",
});
