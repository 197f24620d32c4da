/*
 * Splits a package into body and trailing signature, then verifies the signature over the app's
 * name and version followed by the body.
 */
import { SIGNATURE_LENGTH, signedHead } from "./serverLines";

const keyKind = { name: "ECDSA", namedCurve: "P-256" };

/** Whether the app's publisher signed this package for this app and version. */
export async function isPublished(
  content: Blob,
  app: string,
  version: string,
  publisherKey: JsonWebKey,
): Promise<boolean> {
  const key = await crypto.subtle.importKey("jwk", publisherKey, keyKind, false, ["verify"]);
  // Negative ends count from the back: of 71 bytes, the first 7 are the body.
  const body = content.slice(0, -SIGNATURE_LENGTH);
  return crypto.subtle.verify(
    { ...keyKind, hash: "SHA-256" },
    key,
    await content.slice(-SIGNATURE_LENGTH).arrayBuffer(),
    await new Blob([signedHead(app, version), body]).arrayBuffer(),
  );
}
