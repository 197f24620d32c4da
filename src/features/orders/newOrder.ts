import { $baseUrl, $http, type ApiResponse } from "@/api";
import type { OrderToPay } from "@/types/checkout";
import type { OrderListItem } from "@/types/order";

export interface FoundOrder extends Partial<OrderToPay> {
  id: string;
  isPaid: boolean;
}

/** An order of the user's that was made at `since` or later, and what its payment needs. */
export async function findNewOrder(
  since: string,
  isOfKind: (order: OrderListItem) => boolean,
): Promise<ApiResponse<FoundOrder | undefined>> {
  const query = { page: 1, pageSize: 10, keyword: "", orderStatus: 0, orderType: [] };
  const reply = await $http($baseUrl.getOrderListRecord, query, true);
  if (reply.code !== 200) return reply;
  const order = reply.data?.list?.find((order) => order.createTime >= since && isOfKind(order));
  if (!order) return { ...reply, data: undefined };
  if (order.orderStatus !== 1) return { ...reply, data: { id: order.id, isPaid: true } };
  const payment = await $http($baseUrl.confirmPay, { orderId: order.id }, true);
  return payment.code === 200 ? { ...payment, data: { ...payment.data, isPaid: false } } : payment;
}
