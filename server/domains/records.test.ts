// @vitest-environment node
import dayjs from "dayjs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { YesterdayFeelRecord } from "@/types/yesterdayFeel";
import { resetRecords } from "../records";
import { ask, tokenOf } from "../testClient";

// Several tests sign in as the same member, so each must start from fresh records.
beforeEach(resetRecords);
// One test sets the clock; without this the tests after it would run on that faked date.
afterEach(() => void vi.useRealTimers());

/**
 * Negative numbers give days in the past.
 */
const inDays = (days: number) => dayjs().add(days, "day").format("YYYY-MM-DD");

// Checks through the requests alone that one bad period in a list keeps the good ones out as well.
test("changed periods count together or not at all, and never overlap", async () => {
  const token = await tokenOf(1);
  const list = async () => (await ask($baseUrl.getAllMenstruation, {}, token)).data;
  const submit = (...periods: [id: string, start: string, end: string, days: number][]) =>
    ask(
      $baseUrl.submitMenstruation,
      {
        dateList: periods.map(([id, startDateStr, endDateStr, durationOfDays]) => ({
          ...{ id, startDateStr, endDateStr, durationOfDays },
        })),
      },
      token,
    );

  // From 40 to 36 days ago, both included, makes the 5 days.
  await submit(["", inDays(-40), inDays(-36), 5]);
  // Each row breaks another rule: the first overlaps the stored period, the second ends after
  // tomorrow, and the third claims 9 days where its dates span 5.
  for (const [start, end, days] of [
    [-38, -34, 5],
    [1, 3, 3],
    [-10, -6, 9],
  ] as const) {
    // The open period in front is valid by itself. If changes were stored one by one, it would
    // stay behind and the list would hold two.
    const reply = await submit(["", inDays(-2), "", 1], ["", inDays(start), inDays(end), days]);
    expect(reply.code).toBe(501);
  }
  expect(await list()).toHaveLength(1);

  // The same open period is accepted once it is sent alone, and today's tasks then show it.
  await submit(["", inDays(-2), "", 1]);
  expect(await ask($baseUrl.taskProgress, {}, token)).toMatchObject({
    data: { isMenstruation: true },
  });
  // The list is sorted by start, so the first entry is the one from 40 days ago.
  const [first] = (await list()) as { id: string }[];
  // An id with empty dates deletes the record, which leaves just the open period.
  await submit([first?.id ?? "", "", "", 0]);
  expect(await list()).toMatchObject([{ startDateStr: inDays(-2), endDateStr: "" }]);
});

const summary: YesterdayFeelRecord = {
  defecateList: [{ id: "1", defecateTypeName: "无排便" }],
  drinkTotalAmount: 1800,
  emotionFraction: 3,
  experience: "睡得早，心情好",
  sleepDate: "00:30",
  wakeDate: "07:10",
  sleepQuality: 3,
  sportList: ["跑步"],
  sportTime: 30,
};

test("yesterday is summed up once a day, and a correction keeps the note", async () => {
  const token = await tokenOf(4);
  const days = { startTime: inDays(0), endTime: "", pageIndex: 1, pageSize: 5 };
  // A sleep quality of 0 is refused.
  expect(
    await ask($baseUrl.yesterdayClockIn, { ...summary, sleepQuality: 0 }, token),
  ).toMatchObject({ code: 501 });
  await ask($baseUrl.yesterdayClockIn, summary, token);
  // The second summary has an empty note and a longer sport time. The record must take the 45
  // minutes but keep the earlier note.
  await ask($baseUrl.yesterdayClockIn, { ...summary, experience: "", sportTime: 45 }, token);
  // The array must match in length too, so this also proves that two summaries made one record.
  // The entry 无排便 says that there was nothing to count, hence 0.
  expect(await ask($baseUrl.getYesterdayRecord, days, token)).toMatchObject({
    data: { list: [{ experience: "睡得早，心情好", sportTime: 45, defecateCount: 0 }] },
  });
  expect(await ask($baseUrl.findYesterdayFeel, {}, token)).toMatchObject({
    data: {
      sleepDate: "00:30",
      motion: { 0: { name: "跑步", isChoose: true }, 1: { isChoose: false } },
    },
  });
});

// A summary and the separate records for drinking and defecation describe the same day, so
// correcting one must show in the other.
test("what a summary corrects, the day's own records tell too", async () => {
  const token = await tokenOf(4);
  const sumUp = (drinkTotalAmount: number, ...defecateList: YesterdayFeelRecord["defecateList"]) =>
    ask($baseUrl.yesterdayClockIn, { ...summary, drinkTotalAmount, defecateList }, token);
  const yesterday = { startTime: inDays(-1), endTime: inDays(-1), pageIndex: 1, pageSize: 5 };
  // Gives yesterday's drink total and its number of defecation entries, the latter undefined when
  // the day has no record.
  const told = async () => [
    Object((await ask($baseUrl.getDrinkRecord, yesterday, token)).data).list[0]?.totalAmount,
    Object((await ask($baseUrl.getDefecateRecord, yesterday, token)).data).list[0]?.items.length,
  ];
  const { defecateLog } = Object((await ask($baseUrl.findYesterdayFeel, {}, token)).data);
  const [recorded] = defecateLog as { id: string; name: string }[];
  // Sent back with its own id, so it stands for the entry that exists already and must not be
  // added again.
  const kept = { id: recorded?.id ?? "", defecateTypeName: recorded?.name ?? "" };
  const added = { id: "type-5", defecateTypeName: "糊状" };

  // One kept and two added entries make 3. The second round sends the same entries with a smaller
  // amount: the total must fall to 500 and the count stay at 3, so a summary replaces and does not
  // add up.
  for (const amount of [2600, 500]) {
    await sumUp(amount, kept, added, added);
    expect(await told()).toEqual([amount, 3]);
  }
  // Saying that there was none removes the day's entries, the recorded one included.
  await sumUp(500, { id: "type-7", defecateTypeName: "无排便" });
  expect(await told()).toEqual([500, undefined]);
});

// The popup must go away through the measuring itself, without a request to finish it.
test("home asks for girths until they are measured", async () => {
  const token = await tokenOf(4);
  const isAsked = async () => {
    const { data } = await ask($baseUrl.getUserPopup, {}, token);
    return Object(data).some(({ type }: { type: string }) => type === "Girth");
  };
  expect(await isAsked()).toBe(true);
  const girths = { bodyWaistline: 76, bodyHips: 95, bodyThigh: 55, bodyArm: 28 };
  await ask($baseUrl.girthClockIn, girths, token);
  expect(await isAsked()).toBe(false);
});

test("forms that are sent after midnight count for the day on which they were loaded", async () => {
  const evening = dayjs().hour(23).minute(57);
  // Only Date is faked; real timers keep running, so the awaited requests can still finish.
  vi.useFakeTimers({ toFake: ["Date"], now: evening.toDate() });
  const token = await tokenOf(6);
  // Loading the two forms is what ties them to this evening.
  await ask($baseUrl.findYesterdayFeel, {}, token);
  const { itemList } = Object((await ask($baseUrl.getTomorrowPlan, {}, token)).data);

  // It is now 00:02 on the next day, and both forms are sent with what was loaded before midnight.
  vi.setSystemTime(evening.add(5, "minute").toDate());
  await ask($baseUrl.yesterdayClockIn, summary, token);
  await ask($baseUrl.tomorrowPlanClockIn, itemList, token);
  const isDone = async () => {
    const { yesterdayFeel, tomorrowPlan } = Object(
      (await ask($baseUrl.taskProgress, {}, token)).data,
    );
    return [yesterdayFeel.isTodayClockIn, tomorrowPlan.isTodayClockIn];
  };
  // The new day still has both tasks open. Turning the clock back then shows them done on the
  // evening before.
  expect(await isDone()).toEqual([false, false]);
  vi.setSystemTime(evening.toDate());
  expect(await isDone()).toEqual([true, true]);
});

test("the history is cut into pages within its days, the newest first", async () => {
  const token = await tokenOf(4);
  const ask5 = (startTime: string, endTime: string, pageIndex: number) =>
    ask($baseUrl.getDrinkRecord, { startTime, endTime, pageIndex, pageSize: 5 }, token);
  // Empty bounds ask for the whole history: 7 pages of 5 mean 31 to 35 days.
  const { data } = await ask5("", "", 1);
  expect(data).toMatchObject({
    totalPageCount: 7,
    list: { 0: { createTime: `${inDays(0)} 00:00:00` }, length: 5 },
  });
  // Both bounds count, so 4 to 2 days ago are three days on one page.
  expect(await ask5(inDays(-4), inDays(-2), 1)).toMatchObject({
    data: { totalPageCount: 1, list: { length: 3 } },
  });
});
