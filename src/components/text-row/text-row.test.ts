/*
 * Checks when a text row applies its `clean` function to what is typed or pasted.
 */
import { mount } from "@vue/test-utils";
import { expect, test } from "vitest";
import { nationalNumber } from "@/common/mobileNumber";
import TextRow from "./text-row.vue";

test("a pasted number is cleaned before it is cut", async () => {
  const row = mount(TextRow, { props: { modelValue: "", maxlength: 11, clean: nationalNumber } });
  // Cut to 11 characters first, this would keep only "+86 138 000" and lose digits.
  await row.get("input").setValue("+86 138 0000 0004");
  expect(row.emitted("update:modelValue")).toEqual([["13800000004"]]);
});

test("a text is cleaned only once the keyboard has composed it", async () => {
  const row = mount(TextRow, { props: { modelValue: "", clean: nationalNumber } });
  const { element } = row.get("input");
  element.value = "1 3";
  // While composing, the space has to stay; the next plain input event removes it.
  element.dispatchEvent(new InputEvent("input", { isComposing: true }));
  expect(element.value).toBe("1 3");
  element.dispatchEvent(new InputEvent("input"));
  expect(element.value).toBe("13");
});
