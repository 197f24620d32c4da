/** Days after a service on which the coach still answers. */
export interface GuardRemainInfo {
  guardDays?: number | null;
  guardEndTime?: string | null;
}

/** Days that were gained. */
export interface GuardRecord {
  name: string;
  changeDays: number;
  receiveTime?: string | null;
  /** "Buy", or a gift. */
  type: string;
  /** Who gave it: "Admin", or a partner. */
  objectType?: string | null;
  objectName?: string | null;
  objectImage?: string | null;
  createTime?: string | null;
}

/** Days on sale. Sums are in yuan. */
export interface GuardPackage {
  day: number;
  originalMoney: number;
  discountMoney: number;
  /** In coins. */
  discountOfPoint: number;
  realMoney: number;
  specId: string;
}

export interface GuardOffer {
  guardList: GuardPackage[] | null;
  productId: string;
  /** The user's coins. */
  pointBalance?: number | null;
}

export interface PayByGuardRequest {
  discountMoney: number;
  discountPoint: number;
  guardDays: number;
  productId: string;
  realPay: number;
  specId: string;
}
