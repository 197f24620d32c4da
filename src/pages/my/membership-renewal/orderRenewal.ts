import { $baseUrl, $http } from "@/api";
import { recordOf } from "@/api/replyRules";
import { sendOnce } from "@/common/sendOnce";
import { findUnpaidOrder, ORDERED } from "@/features/orders/newOrder";

export const orderRenewal = sendOnce({
  name: "renewal",
  send: (order) => recordOf($http($baseUrl.payByRenew, order)),
  find: (_, since) => findUnpaidOrder(since, "RenewVIP"),
  tellLeaver: ORDERED,
  // The coupon that it took is missing from the next offer.
  wishOf: ({ productId, specId }) => [productId, specId],
  suits: ({ realMoney }, { realPrice }) => realMoney <= realPrice,
});
