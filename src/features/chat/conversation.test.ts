import { beforeEach, expect, test } from "vitest";
import type { ChatItem, ShownMessage } from "@/types/chat";
import { Conversation, isUnsent } from "./conversation";

/** "1" at minute 0 becomes a message with that id and time line. */
function message(id: string, minute = 0, fields: Partial<ShownMessage> = {}): ChatItem {
  const time = `2027-03-01 10:${String(minute).padStart(2, "0")}:00`;
  return {
    id,
    type: "text",
    msg: id,
    isOneself: false,
    objectName: "",
    objectImagePath: "",
    chatTableId: "g",
    createTime: time,
    sendMsgTime: time,
    isOppositeRead: false,
    isWithdrawMsg: false,
    replyChatLog: null,
    ...fields,
  };
}
const waiting = (mark: string): ShownMessage => ({
  ...message(`temporary ${mark}`, 30, { isOneself: true, sendMsgTime: "" }),
  chatItemMark: mark,
  loadStatus: "loading",
});

let chat: Conversation;
const ids = () => chat.rows.map(({ id }) => id);
const timeLines = () => chat.rows.filter(({ sendMsgTime }) => sendMsgTime).map(({ id }) => id);
beforeEach(() => (chat = new Conversation()));

test("a page keeps the time lines that stand five minutes apart, a new message its own after a pause", () => {
  chat.begin([message("0"), message("2", 2), message("4", 4), message("6", 6), message("7", 7)]);
  expect(timeLines()).toEqual(["0", "6"]);
  chat.append(message("11", 11));
  expect(timeLines()).toEqual(["0", "6"]);
  chat.append(message("16", 16));
  expect(timeLines()).toEqual(["0", "6", "16"]);
  chat.addOlder([message("a", 0), message("b", 1)]);
  expect(timeLines()).toEqual(["a", "0", "6", "16"]);
});

test("every message stands once, and one that was removed doesn't come back", () => {
  chat.begin([message("2"), message("3")]);
  chat.addOlder([message("1"), message("2")]);
  expect(chat.append(message("3"))).toBe(false);
  expect(chat.append(message("4"))).toBe(true);
  chat.remove("4");
  expect(chat.append(message("4"))).toBe(false);
  expect(ids()).toEqual(["1", "2", "3"]);
});

test("the server's record takes the place of what was sent, whoever comes first", () => {
  chat.begin([message("1")]);
  chat.append(waiting("A"));
  chat.append(waiting("B"));
  chat.replace("A", { ...message("2"), chatItemMark: "A", loadStatus: "finish" });
  expect(ids()).toEqual(["1", "2", "temporary B"]);
  expect(chat.append(message("2"))).toBe(false);

  chat.append(message("3"));
  chat.replace("B", { ...message("3"), chatItemMark: "B", loadStatus: "finish" });
  expect(ids()).toEqual(["1", "2", "3"]);
});

test("a new first page takes the place of all but what came meanwhile or waits", () => {
  chat.begin([message("1"), message("2")]);
  chat.append(waiting("A"));
  chat.append(waiting("B"));
  chat.expectPage();
  chat.append(message("4"));
  chat.replace("A", { ...message("5"), chatItemMark: "A", loadStatus: "finish" });
  chat.begin([message("2"), message("3"), message("4")], [waiting("C")]);
  expect(ids()).toEqual(["2", "3", "4", "5", "temporary B", "temporary C"]);
  expect(chat.rows.filter(isUnsent)).toHaveLength(2);
  expect([chat.oldestId, chat.newestId]).toEqual(["2", "5"]);
});

test("after a break, what was read or withdrawn stands so, and nothing else moves", () => {
  chat.begin([message("1"), message("2"), message("3", 0, { isOneself: true })]);
  const before = timeLines();
  const page = [
    message("0"),
    message("1"),
    message("2", 0, { isWithdrawMsg: true }),
    message("3", 0, { isOneself: true, isOppositeRead: true }),
    message("4"),
  ];
  expect(chat.renew(page)?.map(({ id }) => id)).toEqual(["1", "2", "3", "4"]);
  expect(ids()).toEqual(["1", "2", "3"]);
  expect(timeLines()).toEqual(before);
  expect(chat.rows.filter((row) => row.isWithdrawMsg || row.isOppositeRead)).toHaveLength(2);
  expect(chat.renew([message("9")])).toBeUndefined();
});

test("the first unread one is counted from the newest, or is the oldest there is", () => {
  chat.begin([message("1"), message("2"), message("3"), message("4")]);
  expect([3, 4, 9].map((count) => chat.fromEnd(count)?.id)).toEqual(["2", "1", "1"]);
});
