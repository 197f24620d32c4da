import type { Page } from "./page";

/** Money that came or went. */
export interface AssetDetail {
  id?: string;
  typeName: string;
  /** All but "in" is money paid out. */
  inOrOut: string;
  /** Yuan, without a sign. */
  realMoney: number | string;
  notes?: string | null;
  /** Nutrition coins that went with it. */
  realPoint?: number | null;
  createTime: string;
}

export interface FinancialDetails {
  /** The balance, in yuan. */
  allMoney: number | string | null;
  todayMoney: number | string | null;
  detailList: Page<AssetDetail>;
}

/** 0 asked for, 1 paid out, 2 refused. */
export type WithdrawStatus = 0 | 1 | 2;

export interface WithdrawRecord {
  id?: string;
  realMoney: number | string;
  /** Why it was refused. */
  auditNotes?: string | null;
  /** Until the review, when it was asked for. */
  auditTime?: string | null;
}

/** Who owns a wallet, as the server's reviewers know him. */
export interface RealNameAuth {
  /** -2 never sent, -1 refused, 0 under review, else approved. */
  auditStatus: number;
  userName?: string | null;
  mobile?: string | null;
  weChatId?: string | null;
  idCard?: string | null;
  alipay?: string | null;
  submitTime?: string | null;
  auditTime?: string | null;
  userImagePath?: string | null;
}

export interface RealNameRequest {
  name: string;
  mobilePhone: string;
  wechat: string;
  identity: string;
  alipay: string;
  /** After a refusal. */
  isReAuth: boolean;
}
