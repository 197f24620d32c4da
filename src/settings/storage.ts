import { createStorage } from "@/platform/storage";
import type { UserInfo } from "@/types/account";
import type { UnsentMessage } from "@/types/chat";
import type { DynamicForm } from "@/types/dynamic";
import type { Unanswered } from "@/types/sentOnce";
import type { SentWater } from "@/types/water";

/** What the app keeps on the phone. */
export interface StoredValues {
  /** Sign-in token. Missing or empty: signed out. */
  token: string;
  /** Empty when signed out. */
  userInfo: UserInfo | "";
  /** What a sign-in on this phone was given that still has to name a phone number. */
  phoneBinding: string;
  /** The survey that was last opened by its code, and who recommended it. */
  questionNaireType: string;
  rmdId: string;
  /** Reached through `ownStorage` alone. */
  own: OwnedValues;
  /** See `serverTime`. */
  serverClock: number;
  /** The user whose pictures and recordings lie on the phone. */
  filesOwner: string;
  /** By the id of whoever has sent it. Reached through `unanswered` alone. */
  unanswered: Record<string, Unanswered>;
  /** The orders that another app was asked to take money for, until that is settled, by their ids. */
  paying: Record<string, { payerId?: string; since: string }>;
  /** Local copy of a notice's picture, by its address. */
  [picture: `showCustomMsg-${string}`]: string;
}

/** What the app keeps for one user, whom nobody else may follow in it. */
export interface OwnValues {
  /** Chat messages that the server hasn't confirmed. */
  sendFailMsgList: UnsentMessage[];
  /** What was typed and not sent, by conversation. */
  chatDrafts: Record<string, string>;
  /** Drafts of the simple and of the mixed post editor. */
  "dynamic-publicGraphic-editType0": DynamicForm;
  "dynamic-publicGraphic-editType1": DynamicForm;
  /**
   * Water in ml that is still to be sent, how much of it was refused, and the day ("YYYY-MM-DD") of
   * its last tap. `sent` is what has left on that day.
   */
  drinkUploadAmount: { day: string; amount: number; refused: number; sent?: SentWater[] };
  /** What was looked up in the food library, the newest first. */
  foodsearchrecord: string[];
  /** Class levels that were opened from a search, the newest last. */
  latelyKeyWord: string[];
  /** The next weigh-in is taken as the initial weight without asking again. */
  isOriginWeightSecond: boolean;
  /** Whether he works in sales, as the server said last. */
  isStaff: boolean;
  /** Id of the weigh-in whose reached target was celebrated last. */
  celebratedWeighIn: string;
  /** Recommendation id of the card over which he has signed in, until the server knows. */
  sharedCard: string;
}

export type OwnedValues = {
  [Key in keyof OwnValues]?: { userId: string; value: OwnValues[Key] };
};

export const storage = createStorage<StoredValues>();

export const isSignedIn = (): boolean => Boolean(storage.read("token"));
