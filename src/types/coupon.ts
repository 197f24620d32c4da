/** A coupon as its card shows it, in its state for this user and order. */
export interface CouponInfo {
  id: string;
  /** The user's own piece of it: tells two of one kind apart. */
  couponLogId?: string | null;
  name: string;
  /** Yuan. */
  money: number;
  /** From this sum on it counts. */
  fullMoney: number;
  remainDays: number;
  /** 0 not claimed yet, 1 the user has it, 2 the order is too small for it. */
  couponStatus: number;
}
