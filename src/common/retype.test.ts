import { expect, test } from "vitest";
import { retype } from "./retype";

test.each([
  ["a twelfth digit is refused", "138009|000004", "13800000004", "13800|000004"],
  ["a number is cleaned", "+86 138 0000 0004|", "13800000004", "13800000004|"],
  ["what was pasted in front is cleaned", "0086 13|800000004", "13800000004", "13|800000004"],
  ["nothing is left", "12|", "", "|"],
])("%s, and the caret stays at its digit", (_, typed, text, expected) => {
  const field = document.createElement("input");
  field.value = typed.replace("|", "");
  field.setSelectionRange(typed.indexOf("|"), typed.indexOf("|"));
  retype(field, text);
  const caret = field.selectionStart ?? 0;
  expect(`${field.value.slice(0, caret)}|${field.value.slice(caret)}`).toBe(expected);
});
