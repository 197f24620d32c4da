import { expect, test } from "vitest";
import { findVersion, offersAppleSignIn } from "./iosVersion";

test.each([
  ["iOS 12.5.7", "12.5.7", false],
  ["iOS 13.0", "13.0", true],
  ["iPhone OS 18.1.1", "18.1.1", true],
  ["iOS", "", false],
])("%s", (system, version, isOffered) => {
  expect(findVersion(system)).toBe(version);
  expect(offersAppleSignIn("ios", version)).toBe(isOffered);
  expect(offersAppleSignIn("android", version)).toBe(false);
});
