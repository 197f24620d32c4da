/*
 * Checks afterBackground around its time limits, signed in and signed out.
 */
import { expect, test } from "vitest";
import { afterBackground } from "./backgroundRule";

// The limits are inclusive: on iOS 119_999 ms still gives "check", and 120_000 gives "rebuild".
test.each([
  ["ios", 119_999, true, "check", false],
  ["ios", 120_000, true, "rebuild", false],
  ["android", 179_999, true, "check", false],
  ["android", 180_000, true, "rebuild", false],
  ["android", 599_999, true, "rebuild", false],
  ["ios", 600_000, true, "rebuild", true],
  ["ios", 600_000, false, "leave", true],
])("%s, %s ms away, signed in: %s", (platform, away, isSignedIn, sockets, isRestart) => {
  expect(afterBackground({ away, platform, isSignedIn })).toEqual({ sockets, isRestart });
});
