/** Where an order's parcel is. */
export interface LogisticsDetail {
  /** -1 not sent yet, 3 on its way, 7 received. */
  deliveryStatus: number;
  /** Newest first. */
  logisticsInfoItem: { nodeStr: string; time: string }[] | null;
}
