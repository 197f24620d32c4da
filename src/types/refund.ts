import type { OrderStatus, OrderType } from "./order";

/** What the server offers to pay back for an order. Sums are in yuan. */
export interface OrderRefund {
  type: OrderType;
  orderStatus: OrderStatus;
  /** It can be asked for now. */
  isRefund: boolean;
  imagePath: string;
  productName: string;
  specName?: string | null;
  /** Of one. */
  price: number;
  amount: number;
  showTime: string;
  /** In which a service is counted, such as "天". */
  unit?: string | null;
  /** How many of them were bought. */
  objectValue?: number | null;
  discountMoney?: number | null;
  /** Paid. */
  realPrice: number;
  /** What the kit of a first membership costs. */
  reduceToolMoney?: number | null;
  /** 2: the user has the kit, and can send it back. */
  expressStatus?: number | null;
  /** For the choice that was sent about the kit. */
  refundPrice: number;
  guardDays?: number | null;
  refundNote?: string | null;
  /** By number, from "1" on. The last one is for all that the others don't say. */
  reasonList?: Record<string, string> | null;
}

export interface RefundApplication {
  orderId: string;
  /** The kit of a first membership is paid back too. */
  isReduceTool: boolean;
  /** Goods are sent back. */
  isRefundTool: boolean;
  reasonList: string[];
  refundReason: "";
  suggest: string;
  /** Of goods alone; the server knows all others. */
  refundPrice: number | null;
}

/** Where an application stands. */
export interface RefundInfo {
  /** 0 under way, 1 paid back, 2 refused. */
  status: 0 | 1 | 2;
  /** While under way: -1 nothing is sent back, 0 still to be sent, 1 on its way, 2 received. */
  logisticsStatus: -1 | 0 | 1 | 2;
  type: OrderType;
  unit?: string | null;
  refundTime?: string | null;
  applyRefundTime: string;
  applyRefundAuditTime?: string | null;
  applyRefundAuditNotes?: string | null;
  showTime: string;
  /** Of the user, as `UserInfo` counts it. */
  userType: number;
  objectValue?: number | null;
  discountMoney?: number | null;
  /** Nutrition coins that paid for a part, and the money for which they stood. */
  refundPoint?: number | null;
  deductionMoney?: number | null;
  realPrice: number;
  /** The kit is paid back too; null where there is none to speak of. */
  isReduceTool?: boolean | null;
  reduceToolMoney?: number | null;
  /** Goods are sent back. */
  isRefundTool: boolean;
  guardDays?: number | null;
  refundPrice: number;
  refundNotes?: string | null;
  reasonList?: string[] | null;
  suggest?: string | null;
}

export interface ShipBack {
  orderId: string;
  expressName: string;
  logisticsOrderNo: string;
}
