import { $baseUrl, $http } from "@/api";
import { recordOf } from "@/api/replyRules";
import { foundIn, sendOnce } from "@/common/sendOnce";

export const sendBack = sendOnce({
  name: "parcelBack",
  send: (parcel) => $http($baseUrl.writeOrderNo, parcel),
  find: ({ orderId }) =>
    foundIn(
      recordOf($http($baseUrl.getRefundInfo, { orderId })),
      (refund) => refund !== null && refund.logisticsStatus > 0,
    ),
});
