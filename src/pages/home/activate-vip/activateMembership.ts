import { $baseUrl, $http } from "@/api";
import { sendOnce } from "@/common/sendOnce";
import { findNewOrder } from "@/features/orders/newOrder";

/** Gives the order that it has made. */
export const activateMembership = sendOnce<"activation", { orderId: string }>({
  name: "activation",
  send: (wish) => $http($baseUrl.order_proxyOrder_activateByCode, wish),
  async find(_, since) {
    const reply = await findNewOrder(since, ({ type }) => type === "NewVIP");
    if (reply.code !== 200) return reply;
    return { ...reply, data: reply.data && { orderId: reply.data.id } };
  },
});
