/** Turns the user's like of a thing around. */
export interface LikeRequest {
  objectId: string;
  objectName?: string;
  /** What kind of thing it is, such as "MenuExample". */
  objectType: string;
  /** Its owner, by the id alone or with name and picture. */
  objectUserId?: string;
  toUserObjectId?: string;
  toUserObjectImagePath?: string;
  toUserObjectNickName?: string;
  /** 0 member, 1 dietitian. */
  toUserType?: 0 | 1;
}

export interface LikeReply {
  /** 1: liked now. */
  likeStatus: 0 | 1;
}
