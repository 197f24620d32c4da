/*
 * Checks what is read from the user agents of an Android phone, an iPhone, an iPad that calls
 * itself a Mac, and a desktop.
 */
import { expect, test } from "vitest";
import { readUserAgent } from "./system";

test.each([
  [
    "Mozilla/5.0 (Linux; Android 13; SM-G991B Build/TP1A) AppleWebKit/537.36 Chrome/120.0 Mobile Safari/537.36",
    { platform: "android", system: "Android 13", model: "SM-G991B" },
  ],
  [
    "Mozilla/5.0 (iPhone; CPU iPhone OS 16_4_1 like Mac OS X) AppleWebKit/605.1.15 Version/16.4 Mobile/15E148 Safari/604.1",
    { platform: "ios", system: "iOS 16.4.1", model: "iPhone" },
  ],
  [
    "Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 Version/17.1 Safari/605.1.15",
    { platform: "ios", system: "iOS 17.1", model: "iPad" },
  ],
  [
    "Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 Chrome/120.0 Safari/537.36",
    { platform: "desktop", system: "", model: "" },
  ],
])("%s", (userAgent, phone) => {
  // Five touch points for all of them: they turn the Macintosh into an iPad, but leave the Linux
  // machine a desktop.
  expect(readUserAgent(userAgent, 5)).toEqual(phone);
});

// The same kind of user agent as the iPad's; only the touch points differ.
test("a Mac without touches is no iPad", () => {
  expect(readUserAgent("Mozilla/5.0 (Macintosh) Version/17.1 Safari", 0).platform).toBe("desktop");
});
