import { $baseUrl, $http } from "@/api";
import { foundIn, sendOnce } from "@/common/sendOnce";

export const sendBack = sendOnce({
  name: "parcelBack",
  send: (parcel) => $http($baseUrl.writeOrderNo, parcel),
  find: ({ orderId }) =>
    foundIn(
      $http($baseUrl.getRefundInfo, { orderId }),
      (refund) => refund !== null && refund.logisticsStatus > 0,
    ),
});
