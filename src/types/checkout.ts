import type { AddressVo } from "./address";
import type { CouponInfo } from "./coupon";
import type { StageOffer } from "./payment";

/** 0 nothing is sent, 1 a parcel, 2 something that the phone receives. */
export type ExpressType = 0 | 1 | 2;

export interface PayOrderRequest {
  /** Empty without one. */
  couponId: string;
  productId: string;
  specsId?: string;
  isUseCoupon: boolean;
}

/** What an order would cost and need. Sums are in yuan. */
export interface PayOrderInfo {
  /** Proposed by the server, until the user has chosen. */
  addressVo?: AddressVo | null;
  expressType: ExpressType;
  /** The buyer fills in a text. */
  isForm?: boolean | null;
  formTitle?: string | null;
  formDesc?: string | null;
  imagePath: string;
  name: string;
  subName?: string | null;
  specName?: string | null;
  price: number;
  originalPrice?: number | null;
  /** In nutrition beans: of the goods, what the user has, what is to be paid. */
  point?: number | null;
  usePoint?: number | null;
  realPoint?: number | null;
  shopNum: number;
  couponList?: CouponInfo[] | null;
  /** The coupon that is taken off. */
  couponId?: string | null;
  discountPrice?: number | null;
  realPrice: number;
}

export interface PayByMoneyRequest {
  formContent: string;
  isAnonymous: boolean;
  orderNote: string;
  productId: string;
  productNum: number;
  specId?: string;
  couponId?: string;
  addressId?: string;
}

/** What the payment sheet needs of an order. */
interface ToPay {
  id: string;
  weAppOpenId?: string | null;
}

/** A new order that waits for its money. */
export interface NewOrder extends ToPay {
  /** Of one that cost no money, and is done. */
  orderId?: string | null;
  huaBei?: StageOffer[] | null;
}

/** The same with its amount. */
export interface OrderToPay extends ToPay {
  realMoney: number;
  huaBeiList?: StageOffer[] | null;
}

export interface RenewPreviewRequest {
  amount: number;
  couponId: string;
  isUsePoint: boolean;
  isUseCoupon: boolean;
  productId: string;
  specsId: string | null;
}

/** What a renewal would cost, in yuan. */
export interface RenewPreview {
  money?: number | null;
  discountPrice?: number | null;
  realPrice?: number | null;
  couponId?: string | null;
  couponLogId?: string | null;
  couponList?: CouponInfo[] | null;
}

export interface PayByRenewRequest {
  amount: number;
  couponId: string;
  isPoint: boolean;
  productId: string;
  realPrice: number;
  specId: string | null;
}
