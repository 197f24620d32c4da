import type { UploadResult } from "./upload";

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

/** A message as this phone shows it: also one that the server doesn't have yet. */
export interface ShownMessage extends ChatItem {
  /** Missing on what the server sent by itself. */
  loadStatus?: "loading" | "fail" | "finish";
  /** Tells a message of this phone from all others, before and after the server knows it. */
  chatItemMark?: string;
  /** A withdrawn text can be written anew for a while. */
  isShowReEdit?: boolean;
}

/** A message that waits on the phone until the server has confirmed it. */
export interface UnsentMessage extends ShownMessage {
  chatItemMark: string;
  /** The newest message that was known when this one was written; empty if none was. */
  afterId: string;
  /** The message that this one answers. */
  replyChatLogId?: string;
  /** A file that has arrived already, though not the message about it. */
  upload?: UploadResult;
  /** Messages of the same text that are known to be others. */
  otherIds?: string[];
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

/** The member's main conversation, as the floating entry shows it. */
export interface FloatingChat {
  chatTableId: string;
  /** 0: it has a button of its own beside the chat tab. */
  type: number;
  name: string;
  imagePath: string;
  unreadCount: number;
}

/** Asks for a page of a conversation, counted from a message, a day, or its newest message. */
export interface ChatLogQuery {
  chatTableId: string;
  /** From 1 in the direction of `slide`. */
  pageIndex: number;
  pageSize: number;
  /** 1 older messages, 2 newer ones. */
  slide: 1 | 2;
  /** "YYYY-MM-DD HH:mm:ss" */
  startTime?: string | null;
  /** The first page of either direction holds this message too. */
  chatLogId?: string;
}

export interface ChatLogPage {
  /** Oldest first. */
  list: ChatItem[];
  /** There are more in the direction asked for. */
  hasNextPage: boolean;
}

export interface ChatText {
  chatTableId: string;
  /** As typed, with emoji as codes. */
  msg: string;
  source: 1;
  /** The message that this one answers. */
  replyChatLogId?: string | null;
}

export interface ChatFile {
  chatTableId: string;
  /** 1 picture, 2 video, 3 voice, 4 other file. */
  type: 1 | 2 | 3 | 4;
  fileUrl: string;
  originalFilename: string;
  fileSize: string;
  isEmoImage: false;
  /** Seconds of a voice message. */
  playBackTime?: number;
  source: 1;
}

/** Whether the member is typing. */
export interface InputStatusReport {
  chatTableId: string;
  inputStatus: 0 | 1;
  source: "DUVIZE";
}

/** What a search looks for: 1 text, 2 pictures and videos, 3 files, 4 links, 5 app cards. */
export type ChatMsgType = 1 | 2 | 3 | 4 | 5;

export interface ChatSearch {
  chatTableId: string;
  chatMsgType: ChatMsgType | `${ChatMsgType}`;
  pageIndex: number;
  pageSize: number;
  /** Empty: all of that kind. */
  text: string;
}

/** A picture or video in the full-screen view of a conversation. */
export interface ChatMediaItem {
  chatLogId: string;
  type: "image" | "video" | (string & {});
  /** Address of the video, too. */
  imagePath: string;
}

export interface ChatMediaQuery {
  chatLogId: string;
  /** -1 older, 1 newer. */
  direction: -1 | 1;
  pageSize: number;
}

export interface ChatMediaPage {
  /** Begins with the message asked from, and leads away from it. */
  list: ChatMediaItem[];
  hasPre: boolean;
  hasNext: boolean;
}

/** Where the consult button leads. Any other type means the list of conversations. */
export interface ConsultDecision {
  redirectChatType: "QYWXCustomerService" | "AppChatUI" | (string & {});
  qywxCorpId: string;
  qywxUrl: string;
  /** The conversation for "AppChatUI". */
  chatTableId: string;
}
