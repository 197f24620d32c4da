import { $baseUrl, $http } from "@/api";
import { recordOf } from "@/api/replyRules";
import { sendOnce } from "@/common/sendOnce";
import { findUnpaidOrder, ORDERED } from "@/features/orders/newOrder";

export const orderGuardDays = sendOnce({
  name: "guardDays",
  send: (order) => recordOf($http($baseUrl.payByGuard, order)),
  find: (_, since) => findUnpaidOrder(since, "GuardPeriod"),
  tellLeaver: ORDERED,
});
