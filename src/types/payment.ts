export interface PayRequest {
  orderId: string;
  payMode: "WX_APP" | "ALIPAY_APP";
  /** Chosen number of instalments. */
  stages: number | null;
}

/** An offer to pay an order by instalments. */
export interface StageOffer {
  /** Number of instalments. */
  stage: number;
  /** One instalment, yuan. */
  price: number;
  /** Fee within it, yuan. */
  serviceCharge: number;
  isGood: boolean;
}
