import type { MaterialItem } from "./dynamic";
import type { Page } from "./page";
import type { UserObject } from "./userObject";

/** A comment, or a reply under it. */
export interface Reply extends UserObject {
  id: string;
  /** What the thread is about, by its kind ("Dynamic", "Media" …) and id. */
  objectId: string;
  objectType: string;
  /** HTML. */
  content: string | null;
  createTime: string;
  likeCount: number;
  isUserLike: boolean;
  /** 2 dietitian. */
  userType?: number | null;
  /** The comment that a reply stands under. */
  stairReplyId?: string | null;
  /** It answers another reply, whose author is named here. */
  isReplyChild?: boolean;
  toUserObjectId?: string | null;
  toUserObjectNickName?: string | null;
  toUserObjectImagePath?: string | null;
  toUserObjectType?: UserObject["userObjectType"] | null;
  /** Replies under a comment; the server may send only the first. */
  children?: Reply[] | null;
  childrenTotalNum?: number | null;
  /** What somebody has bought is rated with it: whole stars, pictures and videos. */
  score?: number | null;
  mediaList?: MaterialItem[] | null;
}

/** What a student says of her dietitian. Weights in kg. */
export interface StudentReview extends Reply {
  originalWeight?: number | null;
  targetWeight?: number | null;
  totalDiffWeight?: number | null;
}

export interface CommentQuery {
  objectId: string;
  objectType: string;
  pageIndex: number;
  pageSize: number;
  type?: 0;
  isFavour?: true;
}

export interface ProductCommentQuery {
  objectId: string;
  objectType: string;
  isFavour: false;
  pageIndex: number;
  pageSize: number;
  /** 0 all, 1 with pictures or videos, 2 of text alone. */
  type: number;
}

export interface ProductComments {
  page: Page<Reply>;
  count?: { mediaCount?: number | null; textCount?: number | null } | null;
}

export interface ReplyQuery {
  stairReplyId: string;
  pageIndex: number;
  pageSize: number;
}

interface NewText {
  /** HTML. */
  content: string;
  objectId?: string;
  objectType?: string;
  objectName?: string;
}

export interface NewComment extends NewText {
  mediaList?: never[];
  /** As it was typed. */
  TranslateContent?: string;
}

export interface NewReply extends NewText {
  stairReplyId: string;
  /** What is answered: the comment itself, or a reply under it. */
  toReplyId: string;
  toUserObjectId: string;
  toUserObjectNickName: string;
  toUserObjectImagePath: string;
  toUserType?: 0;
  /** As it was typed. */
  translateContent?: string;
}
