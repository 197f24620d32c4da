/*
 * With a page 800 px high, checks which height the browser keyboard reports, and the room that
 * `roomFor` makes of a reported height.
 */
import { expect, test, vi } from "vitest";
import { roomFor } from "../../pages/keyboardRoom";
import { browserKeyboard } from "./keyboard";

const field = document.createElement("textarea");
document.body.append(field);
vi.stubGlobal("innerHeight", 800);

test.each([
  ["covers the page", 500, true, 300],
  ["is only a bar of suggestions", 750, true, 0],
  ["has lost its field and is about to close", 500, false, 0],
])("a keyboard that %s", (_, visible, hasField, height) => {
  vi.stubGlobal("visualViewport", { height: visible, scale: 1 });
  // `hide()` blurs the field, so the last case really loses the focus that the cases before it
  // left behind.
  if (hasField) field.focus();
  else browserKeyboard.hide();
  expect(browserKeyboard.height()).toBe(height);
});

test("a phone that tells only of a part of its keyboard gets the usual room", () => {
  expect([0, 150, 300].map(roomFor)).toEqual([0, 357, 300]);
});
