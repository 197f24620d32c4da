import { createStorage } from "@/platform/storage";
import type { UserInfo } from "@/types/account";

/** What the app keeps on the phone. */
export interface StoredValues {
  /** Sign-in token. Missing or empty: signed out. */
  token: string;
  /** Empty when signed out. */
  userInfo: UserInfo | "";
  /** Id of the last user who was signed in. */
  lastUserId: string;
  /** Chat messages that the server hasn't confirmed. */
  sendFailMsgList: unknown[];
  /** Drafts of the simple and of the mixed post editor. */
  "dynamic-publicGraphic-editType0": unknown;
  "dynamic-publicGraphic-editType1": unknown;
  /** Water in ml that the server doesn't know of yet, and the day ("YYYY-MM-DD") of its last tap. */
  drinkUploadAmount: { day: string; amount: number };
  /** The next weigh-in is taken as the initial weight without asking again. */
  isOriginWeightSecond: boolean;
  /** Local copy of a notice's picture, by its address. */
  [picture: `showCustomMsg-${string}`]: string;
}

export const storage = createStorage<StoredValues>();

export const isSignedIn = (): boolean => Boolean(storage.read("token"));
