/** A tool that the home tab offers. */
export interface ToolBlock {
  title: string;
  /** How many people use it. */
  joinNum: number;
  /** A file of the app's picture folder. */
  imagePath: string;
  /** A page of the app or a web address. */
  url: string;
}

export interface PageInfo {
  blockList: ToolBlock[];
  /** 1: the points mall is open. */
  PointShopStatus: 0 | 1;
}
