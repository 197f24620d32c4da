import { expect, test } from "vitest";
import type { ChatItem, UnsentMessage } from "@/types/chat";
import { findArrived } from "./findArrived";

/** Not every server repeats a text as its title. */
const record = (id: string, msg: string, fields: Partial<ChatItem> = {}) =>
  ({
    id,
    type: "text",
    title: "",
    msg,
    isOneself: true,
    createTime: `2027-03-01 10:0${id}:00`,
    ...fields,
  }) as ChatItem;
const unsent = (chatItemMark: string, title: string, fields: Partial<UnsentMessage> = {}) =>
  ({ ...record("3", title), title, chatItemMark, afterId: "3", ...fields }) as UnsentMessage;

const log = [
  record("1", "好的"),
  record("3", "早", { isOneself: false }),
  record("4", "好的"),
  record("5", "好的", { isOneself: false }),
  record("6", "好的"),
  record("7", "/a.png", { type: "image" }),
];

const picture = {
  type: "image",
  upload: { code: 200, fileUrl: "/a.png" },
} as Partial<UnsentMessage>;

test.each<[string, UnsentMessage[], Record<string, string>]>([
  ["the first that follows", [unsent("A", "好的")], { A: "4" }],
  ["one each", ["A", "B", "C"].map((mark) => unsent(mark, "好的")), { A: "4", B: "6" }],
  ["none that belongs to another", [unsent("A", "好的", { otherIds: ["4"] })], { A: "6" }],
  ["none from before", [unsent("A", "好的", { afterId: "6" })], {}],
  [
    "by the time where the last known one is missing",
    [unsent("A", "好的", { afterId: "x" })],
    { A: "1" },
  ],
  ["a file by its address", [unsent("A", "", picture)], { A: "7" }],
  ["no file that never arrived", [unsent("A", "", { type: "image" })], {}],
])("an unsent message is found again: %s", (_, waiting, found) => {
  const arrived = [...findArrived(waiting, log)].map(([mark, { id }]) => [mark, id]);
  expect(Object.fromEntries(arrived)).toEqual(found);
});
