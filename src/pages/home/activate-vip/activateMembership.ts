import { $baseUrl, $http } from "@/api";
import { sendOnce } from "@/common/sendOnce";
import { findNewOrder } from "@/features/orders/newOrder";

/** Gives the order that it has made. */
export const activateMembership = sendOnce<"activation", { orderId: string }>({
  name: "activation",
  send: (wish) => $http($baseUrl.order_proxyOrder_activateByCode, wish),
  async find({ id }, since) {
    const bought = await $http($baseUrl.order_proxyOrder_getById, { id });
    if (bought.code !== 200) return bought;
    if (bought.data.activeState !== 1) return { ...bought, data: undefined };
    const reply = await findNewOrder(
      since,
      ({ type, orderStatus }) => type === "NewVIP" && orderStatus > 1,
    );
    if (reply.code !== 200) return reply;
    return { ...reply, data: reply.data && { orderId: reply.data.id } };
  },
});
