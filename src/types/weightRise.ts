/** What can make a weight rise, for the user to tick. */
export interface SelfCheckList {
  title: string;
  /** A warning. */
  note: string;
  selfCheckList: { id: string; selfCheckList: { title: string } }[];
}

export interface SelfCheckAnswer {
  status: 1;
  checkIdList: string[];
  weightId: string;
}

export interface RiseRequest {
  /** "YYYY-MM-DD", or empty for no bound. */
  startTime: string;
  endTime: string;
  pageIndex: number;
  pageSize: number;
}

export interface WeightRise {
  /** "YYYY-MM-DD HH:mm:ss" */
  createTime: string | null;
  /** Change in kg. */
  roseWeight: number;
  /** The reasons that were ticked. */
  userSelfCheckCheck: { selfCheckListVo: { title: string; value: string } }[] | null;
  weightId: string;
}
