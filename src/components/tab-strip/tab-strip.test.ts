/*
 * Checks that the chosen tab follows `modelValue` alone: a tap only emits the wish, and a tap on
 * the tab already chosen emits nothing.
 */
import { mount } from "@vue/test-utils";
import { expect, test } from "vitest";
import TabStrip from "./tab-strip.vue";

test("the mark stays until the page moves it, and the chosen tab asks for nothing", async () => {
  const strip = mount(TabStrip, { props: { modelValue: 1, tabs: ["昨日", "今日", "明日"] } });
  const chosen = () => strip.get("[aria-selected=true]").text();
  const tabs = strip.findAll("button");
  await tabs[1]?.trigger("click");
  await tabs[2]?.trigger("click");
  expect(strip.emitted("update:modelValue")).toEqual([[2]]);
  expect(chosen()).toBe("今日");
  await strip.setProps({ modelValue: 2 });
  expect(chosen()).toBe("明日");
});
