// @vitest-environment node
import dayjs from "dayjs";
import { beforeEach, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { LatestWeighRecord } from "@/types/weightRecord";
import type { SelfCheckAnswer, WeightRise } from "@/types/weightRise";
import { resetRecords } from "../../records";
import { ask, signUp, tokenOf } from "../../testClient";

// The tests share the server's records, so each one starts from a reset. Otherwise the weigh-ins
// of one test would count in the next.
beforeEach(() => {
  resetRecords();
  vi.spyOn(console, "log").mockReturnValue();
});

/**
 * `tippedType` 0 marks a typed weight. The resistance goes along with both types, so a report
 * without composition comes from the type and not from a figure left out.
 */
const weigh = (bodyWeight: number, tippedType: 0 | 1, token: string) =>
  ask($baseUrl.upperScale, { bodyWeight, resistance: 500, tippedType }, token);

/**
 * Throws on a refusal, so that a test stops at the failed request instead of comparing the fields
 * of an error reply.
 */
async function latest(token: string): Promise<LatestWeighRecord> {
  const reply = await ask($baseUrl.selectCompleteJump, {}, token);
  if (reply.code !== 200) throw new Error(String(reply.data));
  return reply.data;
}

test("whoever never weighed in gets zeros, and is then asked for the initial weight", async () => {
  const token = await signUp("13900000000");
  expect(await latest(token)).toMatchObject({ id: "", bodyWeight: 0, isOriginal: false });
  expect(await ask($baseUrl.selectHealthReport, {}, token)).toMatchObject({
    data: { bmr: 0, weightReportList: [] },
  });

  // The first weigh-in sets the starting weight of 70, and the second gives the difference: 68 -
  // 70 = -2. A loss is negative here.
  await weigh(70, 0, token);
  await weigh(68, 0, token);
  const { id, ...record } = await latest(token);
  expect(record).toMatchObject({ isOriginal: true, originalWeight: 70, totalDiffWeight: -2 });
  // Confirming the second weigh-in moves the starting weight to 68. The difference becomes 68 - 68
  // = 0, and the question isn't asked again.
  await ask($baseUrl.confirmOriginalWeight, { weightId: id }, token);
  expect(await latest(token)).toMatchObject({ isOriginal: false, totalDiffWeight: 0 });
  expect(await ask($baseUrl.userInfo, {}, token)).toMatchObject({
    data: { isConfirmOriginalWeight: 1, diffWeight: 0 },
  });
});

test("a reached target is told with the weigh-in that reached it, and another one anew", async () => {
  const token = await tokenOf(5);
  expect(await latest(token)).toMatchObject({ isReachTarget: true });
  // A second reading gives the same answer: the news belongs to the weigh-in and isn't used up by
  // being read.
  expect(await latest(token)).toMatchObject({ isReachTarget: true });
  await weigh(56, 1, token);
  expect(await latest(token)).toMatchObject({ isReachTarget: false });
  // A new target alone reaches nothing, as 56 is still above 55. The weigh-in of 54.9 then gets
  // below it.
  await ask($baseUrl.updateUserInfo, { targetWeight: 55 }, token);
  expect(await latest(token)).toMatchObject({ isReachTarget: false });
  await weigh(54.9, 1, token);
  expect(await latest(token)).toMatchObject({ isReachTarget: true });
});

test("a report goes to its owner alone, and a typed weight has no composition", async () => {
  const token = await tokenOf(4);
  const { id } = await latest(token);
  // A request without a token gets 401, and one with another member's token gets 501.
  expect(await ask($baseUrl.selectHealthReport, { weightId: id })).toMatchObject({ code: 401 });
  expect(await ask($baseUrl.selectHealthReport, { weightId: id }, await tokenOf(5))).toMatchObject({
    code: 501,
  });
  // Without a `weightId` the report is that of the member's latest weigh-in.
  const { data } = await ask($baseUrl.selectHealthReport, {}, token);
  expect(data).toMatchObject({ bmr: expect.any(Number), weightReportList: [] });
  // `Object()` returns `any`, so the field can be read whatever type the reply has.
  expect(Object(data).bmr).toBeGreaterThan(1000);

  await weigh(65, 0, token);
  // An array in `toMatchObject` must match in length, so the report has exactly three entries;
  // `{}` accepts any object.
  expect(await ask($baseUrl.selectHealthReport, {}, token)).toMatchObject({
    data: { bmr: 0, weightReportList: [{ name: "体重", value: 65 }, { name: "BMI" }, {}] },
  });
  const newest = { startTime: "", endTime: "", pageIndex: 1, pageSize: 5 };
  // The key 0 checks the newest row alone, where an array would have to cover the whole page.
  expect(await ask($baseUrl.getWeightRecord, newest, token)).toMatchObject({
    data: { list: { 0: { bodyWeight: 65, diffBFR: 0 } } },
  });
});

test("seven days hold the empty ones too, the whole curve only weigh-ins", async () => {
  const token = await tokenOf(4);
  const all = { starDateTime: "", endDateTime: "", type: 0 } as const;
  // Two weigh-ins on one day make one point with the later weight, 65.5 and not 66. Today is the
  // last of the seven days, at index 6.
  await weigh(66, 1, token);
  await weigh(65.5, 1, token);
  const { data: week } = await ask($baseUrl.getWeightCurve, { ...all, type: 1 }, token);
  expect(week).toHaveLength(7);
  expect(Object(week)[6]).toMatchObject({
    dateInfo: dayjs().format("YYYY-MM-DD"),
    bodyWeight: 65.5,
  });
  const { data: whole } = await ask($baseUrl.getWeightCurve, all, token);
  expect(Object(whole).every((point: { bodyWeight: number }) => point.bodyWeight)).toBe(true);
  const weightless = { ...all, type: 1 } as const;
  // Member 3 has no weigh-in in these days, yet the days stay in the reply with a null weight.
  expect(await ask($baseUrl.getWeightCurve, weightless, await tokenOf(3))).toMatchObject({
    data: Array(7).fill({ bodyWeight: null }),
  });
});

test("the curve of the service ends with it", async () => {
  const token = await tokenOf(5);
  const lastDay = async (type: 0 | 4) => {
    const request = { starDateTime: "", endDateTime: "", type };
    const { data } = await ask($baseUrl.getWeightCurve, request, token);
    return Object(data).at(-1).dateInfo;
  };
  const daysAgo = (days: number) => dayjs().subtract(days, "day").format("YYYY-MM-DD");
  // For this member the whole curve stops yesterday and type 4 stops ten days ago, so neither runs
  // on to today.
  expect([await lastDay(0), await lastDay(4)]).toEqual([daysAgo(1), daysAgo(10)]);
});

test("a rise keeps the reasons that its owner ticks", async () => {
  const token = await tokenOf(4);
  // Page 3 with five rows a page holds one row, so the member starts with 2 * 5 + 1 = 11 rises.
  const request = { startTime: "", endTime: "", pageIndex: 3, pageSize: 5 };
  const { data } = await ask($baseUrl.getRisingWeightReason, request, token);
  expect(data).toMatchObject({ list: [{}], totalPageCount: 3 });

  await weigh(67, 1, token);
  const { id: weightId } = await latest(token);
  // An unknown id is dropped and doesn't spoil the answer: of these two ids, one reason comes
  // back.
  const answer: SelfCheckAnswer = { status: 1, checkIdList: ["2", "unknown"], weightId };
  expect(await ask($baseUrl.addCheckList, answer, await tokenOf(5))).toMatchObject({
    code: 501,
  });
  await ask($baseUrl.addCheckList, answer, token);
  const newest = await ask($baseUrl.getRisingWeightReason, { ...request, pageIndex: 1 }, token);
  const [rise] = Object(newest.data).list as WeightRise[];
  expect(rise).toMatchObject({ weightId, userSelfCheckCheck: [{}] });
  expect(rise?.roseWeight).toBeGreaterThan(0);
});
