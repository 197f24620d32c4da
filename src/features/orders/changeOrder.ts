import { $baseUrl, $http, answered, isLost, silent, type ApiResponse } from "@/api";
import { orDone } from "@/common/orDone";
import type { OrderStatus } from "@/types/order";

/** Where each change leaves the order; a deleted one is gone. */
const results = {
  updateCancelOrder: [0],
  updateConfirmGoods: [4, 5],
  cancelRefundOrder: [2, 3, 4, 5, 8, 9, 10],
  deleteOrder: [],
} satisfies Record<string, OrderStatus[]>;

/** Changes an order's state. It can be done only once, and a lost answer is no refusal. */
export const changeOrder = (key: keyof typeof results, orderId: string) =>
  orDone(
    () => $http($baseUrl[key], { orderId }),
    () => orderCameTo(orderId, results[key]),
  );

/** For `orDone`: whether the order is in one of these states; in none, once it is gone. */
export async function orderCameTo(
  orderId: string,
  states: OrderStatus[],
): Promise<ApiResponse<null | undefined>> {
  const reply = await answered($http(silent($baseUrl.getOrderDetails), { orderId }));
  if (reply.code !== 200 && isLost(reply)) return reply;
  const isGone = reply.code === 501 && states.length === 0;
  const isDone = reply.code === 200 ? states.includes(reply.data.orderStatus) : isGone;
  return { code: 200, data: isDone ? null : undefined };
}
