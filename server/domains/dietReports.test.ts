// @vitest-environment node
import dayjs from "dayjs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { ask, standIn, tokenOf } from "../testClient";

// Reading and weighing leave traces in the records, so each test starts from fresh ones.
beforeEach(() => standIn("reset", {}));
// Tests here move the clock; left in place, the next one would start on the wrong day.
afterEach(() => void vi.useRealTimers());

/**
 * Relies on the list starting with the newest report.
 */
const newestOf = async (token: string) => {
  const page = await ask($baseUrl.selectDietReportBat, { type: 1, page: 1, size: 10 }, token);
  return Object(page.data).list[0];
};

// The same id is tried with another member's token first, and the owner's report must still be
// unread after that.
test("a report is its owner's own, and keeps when it was first marked as read", async () => {
  const [owner, other] = await Promise.all([tokenOf(4), tokenOf(6)]);
  const request = { id: (await newestOf(owner)).id };
  expect((await ask($baseUrl.selectHaveReviewed, request, other)).code).toBe(501);
  expect((await ask($baseUrl.getReportLogById, request, other)).code).toBe(501);
  const read = async () => (await ask($baseUrl.selectDietReportDetails, request, owner)).data;
  expect(await read()).toMatchObject({ isSee: 0, readTime: "" });
  await ask($baseUrl.selectHaveReviewed, request, owner);
  const first = await read();
  expect(first).toMatchObject({ isSee: 1, readTime: expect.stringContaining(":") });
  await ask($baseUrl.selectHaveReviewed, request, owner);
  // Marking it again must leave the whole report as it was, the time of reading included.
  expect(await read()).toEqual(first);
});

test("a summary is dated when it was written, however early it is read", async () => {
  const token = await tokenOf(4);
  const { periodTime } = await newestOf(token);
  // The period's text ends in its last day, ten characters long. Eight days on, the following week
  // has been over since the day before, so another report is the newest.
  const morning = dayjs(periodTime.slice(-10)).add(8, "day").hour(7).minute(5);
  for (const time of [morning, morning.add(3, "hour")]) {
    // Only the date is faked, so timers that the requests may wait for still run. Read at 07:05
    // and again at 10:05, the reply must keep 07:05.
    vi.useFakeTimers({ toFake: ["Date"], now: time.toDate() });
    const { id } = await newestOf(token);
    expect(await ask($baseUrl.selectDietReportDetails, { id }, token)).toMatchObject({
      data: { replyList: [{ createTime: morning.format("YYYY-MM-DD HH:mm:ss") }] },
    });
  }
});

test("the news tell of her own weeks", async () => {
  const token = await tokenOf(4);
  const { data } = await ask($baseUrl.selectUserLog, { informType: 0, index: 1, max: 10 }, token);
  const weeks = Object(data).list.filter(({ title }: { title: string }) => /第.+周/.test(title));
  expect(weeks[0].title).toBe("第10周减脂周报已生成");
});

test("each week of service has its report, which tells what was recorded and nothing else", async () => {
  const token = await tokenOf(4);
  const before = await newestOf(token);
  // Counts from the clock as it stands, faked or not, so the calls add up: 4 and then 6 make ten
  // days, enough to get from week 10 to week 12.
  const liveOn = (days: number) =>
    vi.useFakeTimers({ toFake: ["Date"], now: dayjs().add(days, "day").toDate() });

  liveOn(4);
  // The one record of that week. Everything else in its report must come out as null or 0, not
  // carried over from earlier weeks.
  await ask($baseUrl.upperScale, { bodyWeight: 65.1, resistance: 0, tippedType: 0 }, token);
  liveOn(6);
  const newest = await newestOf(token);
  expect([before.weekNumber, newest.weekNumber]).toEqual(["第10周减脂报告", "第12周减脂报告"]);
  expect(newest).toMatchObject({ bfrContrast: null, waistCircumference: null });
  expect(
    (await ask($baseUrl.selectDietReportDetails, { id: newest.id }, token)).data,
  ).toMatchObject({
    contrastValueList: [{ name: "体重(kg)", lastValue: 65.1 }],
    deedDateList: [{ numberData: 1 }, { numberData: 0 }, { numberData: 0 }, { numberData: 0 }],
  });
  expect((await ask($baseUrl.getReportLogById, { id: newest.id }, token)).data).toMatchObject({
    weightReport: { weight: 65.1 },
    ...{ menuReport: null, drinkReport: null, girthReport: null, defecateReport: null },
  });
});
