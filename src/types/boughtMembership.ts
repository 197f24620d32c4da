/** A membership that somebody has bought for a user, who activates it. */
export interface ProxyOrder {
  id: string;
  productName: string;
  productImagePath: string;
  specName?: string | null;
  /** Who receives its parcel; without a number there is none. */
  userName?: string | null;
  mobile?: string | null;
  fullAddress?: string | null;
  /** The code goes to this number. */
  activeMobile: string;
  /** 1 in force, 0 stopped. */
  status: number;
  /** 0 waiting, 1 activated, 2 expired. */
  activeState: number;
  activationTime?: string | null;
  /** Who has activated it. */
  userNickName?: string | null;
  userImagePath?: string | null;
  /** When it was stopped. */
  updateTime?: string | null;
  deadlineTime?: string | null;
}
