import type { SignInProvider, SignInUser } from "../phone";

/** The lines between the stand-in phone and the stand-in server, beside those of the app itself. */
export const serverLines = {
  /** Web socket, called with `?clientId=`: each frame is one push event (`PushEvent`) as JSON. */
  push: "/stand-in/push",
  /** POST `PaymentReport`: what a payment provider tells the server. */
  payment: "/stand-in/payment",
  /** POST `IdentityRequest`, answered with `IdentityReply`. */
  identity: "/stand-in/identity",
  /** POST `AccountRequest`, answered with `AccountReply`: signs in a sample account. */
  signIn: "/stand-in/sign-in",
  /** GET: the public key of the app's publisher as a JSON Web Key. */
  publisherKey: "/stand-in/publisher-key",
};

/** The payment parameters that the server hands the app. */
export interface StandInOrder {
  /** Good for one payment. */
  orderId: string;
  /** In yuan, for the person who answers on the screen. */
  money?: number | string;
}

export interface PaymentReport {
  orderId: string;
  result: "paid" | "failed";
}

/** Of "mobile", the id is the number. */
export type IdentityRequest = Omit<SignInUser, "proof"> & { provider: SignInProvider | "mobile" };

export interface IdentityReply {
  /** Counts once; the server takes the user's ids from what it vouched for. */
  proof: string;
}

export interface AccountRequest {
  phone: string;
  /** Where the account's pushes go. */
  clientId: string;
}

export interface AccountReply {
  token: string;
}

/** A provider's id for the person with this phone number. */
export const openIdOf = (provider: SignInProvider, phone: string) => `${provider}-${phone}`;

/**
 * A package ends in 64 bytes: its publisher's signature (ECDSA on P-256 with SHA-256) over this
 * text in UTF-8, followed by all that stands before the signature.
 */
export const signedHead = (app: string, version: string) => `${app}\n${version}\n`;
export const SIGNATURE_LENGTH = 64;
