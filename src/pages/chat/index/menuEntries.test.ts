import { expect, test } from "vitest";
import type { ShownMessage } from "@/types/chat";
import { menuFor } from "./menuEntries";

const now = "2027-03-01 10:10:00";
const own = { isOneself: true } as const;

test.each<[string, Partial<ShownMessage>, string]>([
  ["an own text", own, "复制 撤回 引用"],
  ["an own text of 2:59 min", { ...own, createTime: "2027-03-01 10:07:01" }, "复制 撤回 引用"],
  ["an own text of 3 min", { ...own, createTime: "2027-03-01 10:07:00" }, "复制 引用 删除"],
  ["an own picture", { ...own, type: "image" }, "撤回 引用"],
  ["another's text", {}, "复制 引用 删除"],
  ["another's file", { type: "file" }, "引用 删除"],
  ["a failed text", { ...own, loadStatus: "fail" }, "复制 重发 删除"],
  ["a failed voice", { ...own, loadStatus: "fail", type: "voice" }, "重发 删除"],
  ["a text on its way", { ...own, loadStatus: "loading" }, "复制"],
  [
    "a text long on its way",
    { ...own, loadStatus: "loading", createTime: "2027-03-01 10:00:00" },
    "复制",
  ],
])("the menu of %s", (_, fields, names) => {
  const message = { type: "text", createTime: now, ...fields } as ShownMessage;
  expect(
    menuFor(message, now)
      .map(({ name }) => name)
      .join(" "),
  ).toBe(names);
});
