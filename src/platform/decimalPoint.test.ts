import { expect, test } from "vitest";
import { readCommaAsPoint } from "./decimalPoint";

readCommaAsPoint();

test.each([
  ["decimal", "80,", "80."],
  ["decimal", "80。", "80."],
  ["decimal", "80,5", "80.5"],
  ["decimal", "80.5", "80.5"],
  ["text", "80,", "80,"],
])("a field for %s texts: %s is read as %s", (inputMode, typed, text) => {
  const field = document.body.appendChild(document.createElement("input"));
  field.inputMode = inputMode;
  field.value = typed;
  let read = "";
  field.addEventListener("input", () => (read = field.value));
  field.dispatchEvent(new InputEvent("input", { bubbles: true }));
  expect(read).toBe(text);
  expect(field.selectionStart).toBe(text.length);
});
