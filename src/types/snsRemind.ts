import type { UserObject } from "./userObject";

/** What a social reminder tells: a like, a new post, a share, an answer. */
export type TraceField = "TO_VIEW_LIKE" | "TO_VIEW_RECORD" | "TO_VIEW_SHARE" | "TO_VIEW_REPLY";

export interface SnsRemindRequest {
  /** The post that it is about. */
  objectId: string;
  traceFieldEnumList: TraceField[];
  /** Who acts. */
  fromUserObject: Partial<UserObject> | null;
  /** Who is to be reminded. */
  toUserObject: Partial<UserObject> | null;
}
