/** An entry of the behaviour log. */
export interface BdLogEntry {
  regionList?: string[];
  regionNameList?: string[];
  requestWay?: 0;
  /** What the event is about; for a page its route without the leading "/". */
  objectId?: string;
  objectType?: string;
  objectName?: string;
  /** Relation id with which the page was opened. */
  recommendId?: string | null;
  type?: "View" | "Touch" | "Switch" | "Open" | "Close" | "Share";
  typeName?: "进入" | "浏览" | "点击" | "切换";
  /** What was touched or switched. */
  typeText?: string;
  pageName?: string;
  path?: string;
  purePath?: string;
  platform?: string;
  uniPlatform?: string;
}
