import { $baseUrl, $http, answered, unprompted, type ApiResponse } from "@/api";
import { recordOf } from "@/api/replyRules";
import { orDone } from "@/common/orDone";
import { end } from "@/features/payment/underWay";
import type { OrderStatus } from "@/types/order";

/** Where each change leaves the order; a deleted one is gone. */
const results = {
  updateCancelOrder: [0],
  updateConfirmGoods: [4, 5],
  cancelRefundOrder: [2, 3, 4, 5, 8, 9, 10],
  deleteOrder: [],
} satisfies Record<string, OrderStatus[]>;

/** Changes an order's state. It can be done only once, and a lost answer is no refusal. */
export async function changeOrder(key: keyof typeof results, orderId: string) {
  const reply = await orDone(
    () => $http($baseUrl[key], { orderId }),
    () => orderCameTo(orderId, results[key]),
  );
  if (reply.code === 200) end(orderId);
  return reply;
}

/** Whether the order is in one of these states; in none, once it is gone. Other refusals don't tell. */
export async function orderCameTo(
  orderId: string,
  states: OrderStatus[],
): Promise<ApiResponse<null | undefined>> {
  const reply = await recordOf(answered($http(unprompted($baseUrl.getOrderDetails), { orderId })));
  if (reply.code !== 200 && reply.code !== 501) return reply;
  const isSo = reply.code === 200 ? states.includes(reply.data.orderStatus) : states.length === 0;
  return { code: 200, data: isSo ? null : undefined };
}
