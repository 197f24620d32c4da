export type UserPopupType =
  | "ServiceReplyPopup"
  | "GuardCard"
  | "Guard"
  | "Renew"
  | "Report"
  | "Recommend"
  | "NewTask"
  | "Girth"
  | "Satisfaction"
  | "Download";

/** A notice that the home tab shows. */
export interface UserPopup {
  id: string;
  type: UserPopupType;
  /** JSON text whose fields depend on the type; may be empty. */
  content: string;
  /** Put aside: waits behind the bubble. */
  isRetract: boolean;
  canClose: boolean;
  canRetract: boolean;
}

/** `content` of a "Renew" notice. */
export interface RenewPopupContent {
  /** Worth of the coupon, yuan. */
  value1: string;
  /** Line under the heading. */
  value2: string;
  /** Last day of the coupon. */
  value3: string;
  /** Id of the received coupon. */
  value4: string;
}

/** `content` of a "Recommend" notice: an order of somebody whom the user recommended. */
export interface RecommendPopupContent {
  /** Head picture. */
  value1: string;
  /** Name. */
  value2: string;
  /** Third line. */
  value3: string;
  /** Second line. */
  value4: string;
  /** Status of the order, such as "待付款". */
  value5: string;
}

/** `content` of a "ServiceReplyPopup" notice. */
export interface ServiceReplyPopupContent {
  orderId: string;
  text?: string;
}
