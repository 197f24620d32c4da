import { beforeEach, expect, test, vi } from "vitest";
import type { ApiResponse } from "@/api";
import { wait } from "@/common/wait";
import type { NoticeLogItem } from "@/types/noticeLog";
import { createNotices } from "./notices";

const requests: { data: object; answer: (reply: ApiResponse<unknown>) => void }[] = [];
vi.mock("@/api", async (original) => ({
  ...(await original()),
  $http: (_: unknown, data: object) => new Promise((answer) => requests.push({ data, answer })),
}));

const notice = (id: string): NoticeLogItem => ({ id, title: "", createTime: "", isRead: false });
async function answer(data: unknown = null) {
  requests.shift()?.answer({ code: 200, data });
  await wait(0);
}

beforeEach(() => void requests.splice(0));

test("two quick taps read a notice once, and leave the other kind alone", async () => {
  const [system, award] = [createNotices(0), createNotices(1)];
  void system.list.more();
  await answer({ list: [notice("a"), notice("b")], totalPageCount: 1 });
  system.noreadCount = 2;
  award.noreadCount = 1;

  const tapFirst = () => system.list.rows.slice(0, 1).forEach((row) => void system.read(row));
  tapFirst();
  tapFirst();
  expect(requests.map(({ data }) => data)).toEqual([
    { all: false, msgLogId: "a", informType: 0, readSource: 0 },
  ]);
  await answer();
  expect([system.noreadCount, award.noreadCount]).toEqual([1, 1]);

  void system.readAll();
  await answer();
  expect(system.list.rows.every(({ isRead }) => isRead)).toBe(true);
  expect([system.noreadCount, award.noreadCount]).toEqual([0, 1]);
});
