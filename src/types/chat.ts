export type ChatItemType =
  "text" | "image" | "video" | "voice" | "file" | "href" | "appCard" | "location" | "weight";

/** A message that another one answers. */
export interface ReplyChatLog {
  type: ChatItemType;
  objectName: string;
  msg: string;
  title?: string;
  coverImage?: string;
  playBackTime?: number;
  latitude?: string;
  longitude?: string;
}

/** A message between the member and the dietitian's side. */
export interface ChatItem {
  id: string;
  type: ChatItemType;
  /** By type: HTML text, address of the file, link, page path or place. */
  msg: string;
  title?: string;
  /** Sent by the signed-in member. */
  isOneself: boolean;
  objectName: string;
  objectImagePath: string;
  chatTableId: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  createTime: string;
  /** Time line above the message; empty for none. */
  sendMsgTime: string;
  isOppositeRead: boolean;
  isWithdrawMsg: boolean;
  replyChatLog: ReplyChatLog | null;
  /** Seconds of a voice message. */
  playBackTime?: number;
  fileSize?: string;
  hrefContent?: string;
  coverImage?: string;
  latitude?: string;
  longitude?: string;
  /** A sticker, which has no full-screen view. */
  isEmoImage?: boolean;
}

/** One conversation of the member. */
export interface ChatTable {
  chatTableId: string;
  chatTableName: string;
  chatTableImagePath: string;
  dietitianOnLineStatus: number;
  dietitianOnLineStatusStr: string;
  /** Text of the last message. */
  msg: string;
  chatTableShowTime: string;
  unreadCount: number;
}

/** Where the consult button leads. Any other type means the list of conversations. */
export interface ConsultDecision {
  redirectChatType: "QYWXCustomerService" | "AppChatUI" | (string & {});
  qywxCorpId: string;
  qywxUrl: string;
}
