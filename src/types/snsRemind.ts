import type { UserIdentity } from "./dynamic";
import type { UserObject } from "./userObject";

/** What a social reminder tells: a like, a new post, a share, an answer. */
export type TraceField = "TO_VIEW_LIKE" | "TO_VIEW_RECORD" | "TO_VIEW_SHARE" | "TO_VIEW_REPLY";

/** A person by the id alone, which is null for the signed-in user. */
type Person = { [Field in keyof UserObject]?: UserObject[Field] | null };

export interface SnsRemindRequest {
  /** The post that it is about. */
  objectId: string;
  traceFieldEnumList: TraceField[];
  /** Who acts; the signed-in user, if nobody is named. */
  fromUserObject?: Person | null;
  /** Who is to be reminded; the server knows, if nobody is named. */
  toUserObject?: (Person & { userType?: 0 }) | null;
}

/** What others have done about a post. */
export interface SnsRemind {
  /** The post. */
  id: string;
  /** Who acted last. */
  userObject: UserObject;
  userIdentity?: Pick<UserIdentity, "iconImagePath"> | null;
  updateTime: string;
  summary: string;
  title?: string | null;
  content?: string | null;
}

export interface SnsRemindSummary {
  userObjectList: UserObject[] | null;
  summary: string | null;
  totalCount: number;
}
