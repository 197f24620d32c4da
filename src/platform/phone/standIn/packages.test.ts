/*
 * Signs one package with a key pair made for this run, then checks that `isPublished` accepts it
 * only with matching content, app and version.
 */
import { expect, test } from "vitest";
import { isPublished } from "./packages";
import { signedHead } from "./serverLines";

const algorithm = { name: "ECDSA", namedCurve: "P-256", hash: "SHA-256" };
const keys = await crypto.subtle.generateKey(algorithm, true, ["sign", "verify"]);
const publisherKey = await crypto.subtle.exportKey("jwk", keys.publicKey);
const signature = await crypto.subtle.sign(
  algorithm,
  keys.privateKey,
  new TextEncoder().encode(`${signedHead("Tarvina", "1.1.0")}content`),
);

// The first row repeats what was signed. Each other row alters one part while the signature stays
// the same, so each part is shown to be covered.
test.each([
  ["content", "Tarvina", "1.1.0", true],
  ["CONTENT", "Tarvina", "1.1.0", false],
  ["content", "Another", "1.1.0", false],
  ["content", "Tarvina", "1.2.0", false],
])("%s of %s %s: %s", async (content, app, version, isGenuine) => {
  const file = new Blob([content, signature]);
  expect(await isPublished(file, app, version, publisherKey)).toBe(isGenuine);
});
