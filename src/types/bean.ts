import type { Page } from "./page";

/** An entry of the bean ledger. */
export interface BeanLog {
  id?: string;
  notes: string;
  createTime: string;
  /** All but "in" is beans spent. */
  inOrOut: string;
  realPoint: number;
}

export type BeanFilter = "all" | "in" | "out";

export interface BeanLedger {
  /** The balance. */
  allPoint: number;
  pageList: Page<BeanLog>;
}

/** What earns beans, and how many. */
export interface BeanStrategyItem {
  name: string;
  /** A text, such as "300~900". */
  pointRange: string | number;
  specList?: { specName?: string | null; objectValue?: string | null; point: number }[] | null;
}

export interface BeanStrategy {
  becomeVipList?: BeanStrategyItem[] | null;
  recommendVipList?: BeanStrategyItem[] | null;
  shareList?: BeanStrategyItem[] | null;
  describe?: string | null;
}

export interface CoinStrategyEntry {
  name: string;
  content: string;
  detailList?: string[] | null;
}
