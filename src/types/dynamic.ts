import type { Reply } from "./reply";
import type { UserObject } from "./userObject";

/** A picture, a video or a text of a post. */
export interface MaterialItem {
  /** Not while it is being written. */
  id?: string;
  /** 0 video, 1 picture, 2 text. */
  materialType: 0 | 1 | 2;
  /** The file's address, or the text itself. */
  materialUrl: string;
  showOrder?: number;
}

/** Under which name a member publishes. */
export interface UserIdentity extends UserObject {
  id: string;
  type: string;
  /** A badge at the author's picture. */
  iconImagePath?: string | null;
}

/** Coins that a post has brought its author, or cost him. */
export interface RewardMoneyLog {
  realPoint: number;
  notes: string;
}

/** A post of the growth diary. */
export interface Dynamic {
  id: string;
  /** What a like of it is called; often missing. */
  name?: string | null;
  ownerId: string;
  ownerName: string;
  ownerImagePath: string;
  ownerUserType: UserObject["userObjectType"];
  userIdentity?: Pick<UserIdentity, "iconImagePath"> | null;
  title?: string | null;
  content?: string | null;
  /** Its cover; by `isDefaultImagePath` one that the server has put in. */
  imagePath?: string | null;
  isDefaultImagePath: boolean;
  shareImagePath?: string | null;
  /** 0 a text with pictures, 1 texts and pictures in their order. */
  editType: 0 | 1;
  /** 0 video, 1 pictures; others have nothing to look at. */
  materialType?: number | null;
  mediaList: MaterialItem[] | null;
  /** 1: its author alone sees it. */
  publicStatus: 0 | 1;
  isEssence: boolean;
  /** "YYYY-MM-DD HH:mm:ss" */
  createTime: string;
  browseCount: number;
  likeCount: number;
  /** Counts along with `likeCount`. */
  favour: number;
  isFavour: boolean;
  replyCount: number;
  isShowDeleteBtn: boolean;
  highReply?: Reply | null;
  rewardMoneyLogList?: RewardMoneyLog[] | null;
}

export interface DiscoverColumn {
  name: string;
  code: string;
}

/** Asks for somebody's posts: on her home page, or as a dietitian. */
export interface OwnerQuery {
  /** Empty on one's own home page. */
  ownerId: string;
  isPersonalHomepage?: true;
  columnCode?: "dietitianPublic";
  pageIndex: number;
  pageSize: number;
}

export interface DynamicQuery {
  columnCode: string;
  sort: "default" | "hot";
  isMyFollow: boolean;
  pageIndex: number;
  pageSize: number;
}

/** A post as its editors write, keep and send it. */
export interface DynamicForm {
  title: string | null;
  /** Of a simple post. */
  content?: string | null;
  /** Of a mixed post: always null. */
  materialUrl?: null;
  /** Cover of a mixed post: a local file until it is sent. */
  imagePath?: string | null;
  mediaList: MaterialItem[];
  columnList: never[];
  editType: 0 | 1;
  isApplyEssence: boolean;
  isApplyEssenceIndex: 0;
  publicStatus: 0 | 1;
  publicStatusIndex: number;
  userIdentityType: string | null;
  userIdentityIndex: number;
  userObjectId?: string | null;
  userObjectNickName?: string | null;
  userObjectImagePath?: string | null;
}

export interface Topic {
  topicName: string;
  participants: number;
}
