import type { MaterialItem } from "./dynamic";

/** Where an order's parcel is. */
export interface LogisticsDetail {
  /** The courier's company, and his number for the parcel. */
  expName?: string | null;
  number?: string | null;
  fullAddress?: string | null;
  /** -1 not sent yet, 3 on its way, 7 received. */
  deliveryStatus: number;
  /** Newest first. */
  logisticsInfoItem: { nodeStr: string; time: string }[] | null;
}

/** What was bought; the server may add further kinds. */
export type OrderType =
  | "NewVIP"
  | "RenewVIP"
  | "GuardPeriod"
  | "Course"
  | "Dream"
  | "SupportDream"
  | "Ordinary"
  | "Exchange"
  | "ActingCard";

/** Paid in beans ("point"), a service, or anything else paid in money. */
export type OrderBigType = "point" | "service" | "money";

/**
 * 0 cancelled, 1 to be paid, 2 to be sent, 3 to be received, 4 to be rated, 5 finished, 6 refund
 * asked for, 7 refunded, 8 refund refused, 9 received or paid, 10 in service.
 */
export type OrderStatus = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10;

interface OrderRecord {
  id: string;
  type: OrderType;
  bigType: OrderBigType;
  orderStatus: OrderStatus;
  /** "YYYY-MM-DD HH:mm:ss" */
  createTime: string;
  objectImagePath: string;
  objectName: string;
  specName?: string | null;
  /** Of one, in yuan. */
  price: number;
  amount: number;
  /** Taken off by a coupon. */
  couponMoney?: number | null;
  /** Paid, or to be paid. */
  realMoney: number;
  /** In beans. */
  realPoint?: number | null;
}

export interface OrderListItem extends OrderRecord {
  typeStr: string;
  /** Before discounts. */
  money: number;
  /** The shop was reminded today. */
  isRemind: boolean;
  /** What the buyer wrote about it. */
  commentCount?: string | null;
  commentMediaList?: MaterialItem[] | null;
}

export interface OrderDetail extends OrderRecord {
  /** A line about the parcel on its way. */
  describe?: string | null;
  /** 1: a parcel. */
  expressType: number;
  userName?: string | null;
  mobile?: string | null;
  fullAddress?: string | null;
  isDefault?: boolean | null;
  /** Label of the address. */
  tabName?: string | null;
  /** The part of the unit price that is paid in beans. */
  point?: number | null;
  recommendUserNickName?: string | null;
  recommendUserImagePath?: string | null;
  /** A refund can be asked for. */
  isRefund?: boolean | null;
  applyRefundNotes?: string | null;
  applyRefundTime?: string | null;
  refundTime?: string | null;
  applyRefundAuditNotes?: string | null;
  applyRefundAuditTime?: string | null;
}

/** What a buyer says of an order. */
export interface OrderEvaluation {
  /** Of the order. */
  id: string;
  content: string;
  /** 1 to 5 stars. */
  score: number;
  mediaList: Pick<MaterialItem, "materialType" | "materialUrl">[];
}

export interface OrderQuery {
  page: number;
  pageSize: number;
  keyword: string;
  /** 0 all, 1 to be paid, 2 to be sent, 3 to be received, 4 to be rated. */
  orderStatus: number;
  /** Empty: all. */
  orderType: OrderType[];
}

/** The user's unpaid order of a product. Sums are in yuan. */
export interface ToPayOrderInfo {
  id: string;
  objectImagePath: string;
  objectName: string;
  specName?: string | null;
  price: number;
  amount: number;
  money: number;
  realMoney: number;
}

/** Where a paid order leads. */
export interface PaidOrder {
  /** 0 a new membership, 1 a renewal. */
  orderType: number;
  /** 0 and 4 lead nowhere by themselves. */
  orderBigType: number;
  isBindDietitian?: number | boolean | null;
}
