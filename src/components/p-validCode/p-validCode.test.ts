/*
 * Types into the single input behind the boxes and compares what is emitted.
 */
import { mount } from "@vue/test-utils";
import { expect, test } from "vitest";
import PValidCode from "./p-validCode.vue";

test("takes digits only, and finishes each time that the last box is filled", async () => {
  const boxes = mount(PValidCode);
  const type = (text: string) => boxes.get("input").setValue(text);
  // "12a" and "12345" come down to the "12" and "1234" that are there already, so they emit
  // nothing new.
  for (const text of ["12", "12a", "12 34", "12345", "123", "1239"]) await type(text);
  expect(boxes.emitted("change")?.flat()).toEqual(["12", "1234", "123", "1239"]);
  expect(boxes.emitted("finish")?.flat()).toEqual(["1234", "1239"]);

  boxes.vm.clear();
  await type("1");
  expect(boxes.text()).toBe("1");
});

test("a whole code takes the place of the digits that were typed before it came", async () => {
  const boxes = mount(PValidCode);
  const { element } = boxes.get("input");
  await boxes.get("input").setValue("12");
  element.value = "126543";
  // The inserted text is a full code by itself; cutting the whole value would give "1265" instead.
  element.dispatchEvent(new InputEvent("input", { data: "6543" }));
  expect(boxes.emitted("finish")).toEqual([["6543"]]);
});
