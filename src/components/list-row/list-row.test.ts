/*
 * Checks when a row shows its value or the placeholder, and when it acts as a link.
 */
import { mount } from "@vue/test-utils";
import { expect, test, vi } from "vitest";
import ListRow from "./list-row.vue";

// 0 is a value and must show, so a plain test for falsy values wouldn't do.
test.each([
  [0, "0"],
  ["苏晚晴", "苏晚晴"],
  ["", "未填写"],
  [null, "未填写"],
  [undefined, "未填写"],
])("the value %j reads %s", (value, text) => {
  const row = mount(ListRow, { props: { label: "昵称", value, placeholder: "未填写" } });
  expect(row.get(".value").text()).toBe(text);
  expect(row.get(".value").classes("is-missing")).toBe(text === "未填写");
});

test("a row leads on when somebody listens, and tells him once", async () => {
  const onClick = vi.fn();
  const row = mount(ListRow, { props: { label: "昵称", onClick } });
  expect(row.find(".arrow").exists()).toBe(true);
  await row.trigger("click");
  // An emitted click and a native listener on the root could both call the handler; once proves
  // that only one does.
  expect(onClick).toHaveBeenCalledOnce();
  expect(
    mount(ListRow, { props: { label: "昵称" } })
      .find(".arrow")
      .exists(),
  ).toBe(false);
});
