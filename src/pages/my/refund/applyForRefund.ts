import { $baseUrl, $http } from "@/api";
import { sendOnce } from "@/common/sendOnce";
import { orderCameTo } from "@/features/orders/changeOrder";

export const applyForRefund = sendOnce({
  name: "refund",
  send: (application) => $http($baseUrl.refundSubmit, application),
  find: ({ orderId }) => orderCameTo(orderId, [6]),
});
