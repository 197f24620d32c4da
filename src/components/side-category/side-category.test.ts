/*
 * Checks what a category list emits on taps and when its list is replaced.
 */
import { mount } from "@vue/test-utils";
import { expect, test } from "vitest";
import SideCategory from "./side-category.vue";

test("only another category is told, and a longer list begins anew in silence", async () => {
  const list = [{ name: "主食" }, { name: "蔬菜" }];
  const side = mount(SideCategory, { props: { list, value: 1 } });
  const chosen = () => side.get("[aria-selected=true]").text();
  // In reverse order the chosen tab 1 is tapped first and emits nothing; only tab 0 then does.
  for (const tab of side.findAll("button").reverse()) await tab.trigger("click");
  expect(side.emitted()).toMatchObject({ input: [[0]], change: [[0, list[0]]] });

  await side.findAll("button")[1]?.trigger("click");
  await side.setProps({ list: [...list, { name: "水果" }] });
  expect(chosen()).toBe("主食");
  // The return to the first category added no third `change`.
  expect(side.emitted("change")).toHaveLength(2);
});
