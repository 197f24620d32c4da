import { $baseUrl, $http, type ApiResponse } from "@/api";
import { recordOf } from "@/api/replyRules";
import { isSince } from "@/api/serverClock";
import type { OrderToPay } from "@/types/checkout";
import type { OrderListItem, OrderType } from "@/types/order";

/** To whoever has left before it was made. */
export const ORDERED = "订单已提交，可在我的订单中查看";

/** An order of the user's that was made at `since` or later. */
export async function findNewOrder(
  since: string,
  isWanted: (order: OrderListItem) => boolean,
): Promise<ApiResponse<OrderListItem | undefined>> {
  const query = { page: 1, pageSize: 10, keyword: "", orderStatus: 0, orderType: [] };
  const reply = await recordOf($http($baseUrl.getOrderListRecord, query, true));
  if (reply.code !== 200) return reply;
  const isNew = (order: OrderListItem) => isSince(order.createTime, since) && isWanted(order);
  return { ...reply, data: reply.data.list?.find(isNew) };
}

/** One that waits for its money, with what its payment needs. */
export async function findUnpaidOrder(
  since: string,
  wanted: OrderType,
): Promise<ApiResponse<OrderToPay | undefined>> {
  const reply = await findNewOrder(
    since,
    ({ type, orderStatus }) => type === wanted && orderStatus === 1,
  );
  if (reply.code !== 200) return reply;
  return reply.data
    ? $http($baseUrl.confirmPay, { orderId: reply.data.id }, true)
    : { ...reply, data: undefined };
}
