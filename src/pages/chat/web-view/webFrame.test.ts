/*
 * Checks which links become a page to show, and that a framed page lacks allow-same-origin just
 * when it shares the app's origin.
 */
import { expect, test } from "vitest";
import { sandboxOf, webPage } from "./webFrame";

const app = "https://app.example";

test.each([
  ["https://a.example/b?c=1&d=%25#e", true],
  [`${app}/h5/`, false],
])("%s is framed, with an origin of its own: %s", (link, hasOrigin) => {
  const url = webPage(link);
  expect(url?.href).toBe(link);
  expect(url && sandboxOf(url, app).includes("allow-same-origin")).toBe(hasOrigin);
});

test.each(["javascript:alert(1)", "data:text/html,a", "blob:https://app.example/1", "a b", ""])(
  "%j isn't shown",
  (link) => expect(webPage(link)).toBeUndefined(),
);
