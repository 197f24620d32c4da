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

/** "share" is for a friend. */
export type CouponNature = "normal" | "share" | "renew";

/** A coupon in the user's wallet. */
export interface CouponLog {
  id: string;
  /** That are left. */
  day: number;
  /** "YYYY-MM-DD" */
  deadline: string;
  coupon: {
    nature: CouponNature;
    money: number;
    fullMoney: number;
    notes?: string | null;
    /** What it makes cheaper. */
    productId: string;
  };
}

export interface CouponQuery {
  /** 0 to use, 1 used, 2 to claim, 3 out of date. */
  index: number;
  pageIndex: number;
  pageSize: number;
}

/** A coupon as its own page shows it. */
export interface CouponLogDetail {
  /**
   * 0 and 8 somebody else has it, 1 too late to claim, 2 too late to use, 3 to claim, 4 and 7 to
   * use, 5 used, 6 to pass on.
   */
  status: number;
  /** As a word: "续费券". */
  nature: string;
  money: number;
  name: string;
  startTime: string;
  endTime: string;
  /** Who gave it, with her words. */
  recommendUserId?: string | null;
  recommendUserNickName?: string | null;
  recommendUserImagePath?: string | null;
  notes?: string | null;
  productId: string;
  productImagePath: string;
  productName: string;
  specName?: string | null;
  /** Without the coupon, and with it. */
  productOriginalPrice: number;
  productPrice: number;
}
