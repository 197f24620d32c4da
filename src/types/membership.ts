import type { Sex, VipType } from "./account";

/** What the user's membership is about. */
export interface MemberStatus {
  imagePath: string;
  nickName: string;
  sex?: Sex | null;
  vipType: VipType;
  /** A line about the service. */
  showContent?: string | null;
  /** A line about its end, for members in service. */
  beVipTime?: string | null;
  /** What the user can do next: 0 nothing, 1 join, 2 finish a task, 3 renew. */
  showButtonType: 0 | 1 | 2 | 3;
  /** What joining opens. */
  productId?: string | null;
}

/** The user's own dietitian, and the period of her service. */
export interface TeacherInfo {
  dietitianId?: string | null;
  dietitianName?: string | null;
  dietitianImagePath?: string | null;
  instName?: string | null;
  instImagePath?: string | null;
  vipType?: VipType | null;
  /** Days served. */
  serviceDay?: number | null;
  /** 1: the start date may be reserved; 2: it is. */
  buttonStatus?: number | null;
  /** "YYYY-MM-DD HH:mm:ss" */
  reserveBeVipTime?: string | null;
  /** An application that concerns the dietitian: answered, and made. */
  isApply?: boolean | null;
  isApplyFor?: boolean | null;
  /** Of the application, "YYYY-MM-DD HH:mm:ss". */
  applyTime?: string | null;
}

export interface StaffInfo {
  isStaff: boolean;
}
