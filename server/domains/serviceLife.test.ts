// @vitest-environment node
import dayjs from "dayjs";
import { afterAll, afterEach, beforeEach, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { MajorEvent } from "@/types/majorEvent";
import { ask, lastCode, server, standIn, tokenOf } from "../testClient";

// Several tests buy for and sign in as the same member, so each has to begin from fresh records.
beforeEach(() => standIn("reset", {}));
// Without this, a date moved ahead by one test would carry over into the next.
afterEach(() => vi.useRealTimers());
afterAll(() => server.close());

const buy = async (state?: string): Promise<string> =>
  (await standIn("buy-membership", { phone: "13800000001", state })).id;

test("a bought membership opens with its own code alone, and once", async () => {
  const token = await tokenOf(1);
  const [mine, other] = [await buy(), await buy()];
  const activate = (id: string, code: string) =>
    ask($baseUrl.order_proxyOrder_activateByCode, { id, code }, token);

  await ask($baseUrl.order_proxyOrder_getPhoneCode, { id: other }, token);
  // Read before the next request, because `lastCode` gives only the latest code sent.
  const codeOfOther = lastCode();
  await ask($baseUrl.order_proxyOrder_getPhoneCode, { id: mine }, token);
  const code = lastCode();
  // Two codes can happen to be equal, and then the other one would be accepted. The check is
  // skipped in that case, which keeps the test from failing by chance.
  if (code !== codeOfOther) {
    expect((await activate(mine, codeOfOther)).data).toBe("验证码错误或已过期");
  }
  const { orderId } = Object((await activate(mine, code)).data);
  expect((await ask($baseUrl.applyPay_orderInfo, { orderId }, token)).data).toEqual({
    orderType: 0,
    orderBigType: 1,
    isBindDietitian: 0,
  });
  // The code was right a moment ago, so the refusal comes from the membership being active
  // already.
  expect((await activate(mine, code)).data).toBe("该会员已激活");
});

test.each([
  ["expired", { status: 1, activeState: 2 }, "该会员已过期"],
  ["activated stopped", { status: 0, activeState: 1 }, "该会员已停用"],
])("a bought membership that is %s sends no code", async (state, marks, refusal) => {
  const token = await tokenOf(1);
  const id = await buy(state);
  expect((await ask($baseUrl.order_proxyOrder_getById, { id }, token)).data).toMatchObject(marks);
  expect((await ask($baseUrl.order_proxyOrder_getPhoneCode, { id }, token)).data).toBe(refusal);
});

test("another institution brings another coach and chat, and ends the old sign-in", async () => {
  const old = await tokenOf(6);
  const switchTo = (institutionId: string, token: string) =>
    ask($baseUrl.myInstitution_switchInstitution, { institutionId }, token);
  // The coach's id and the chat's id, the two things that have to change with the institution.
  const around = async (token: string) => [
    Object((await ask($baseUrl.dieMy, {}, token)).data).dietitianId,
    Object((await ask($baseUrl.userInfo, {}, token)).data).chatTableId,
  ];
  const before = await around(old);
  // A refused switch leaves the session alone: the next line still uses the same token.
  expect((await switchTo("9", old)).data).toBe("您不属于该机构");
  const next = String((await switchTo("2", old)).data);
  // A switch that succeeds returns a new token and ends the old one, so all further calls need
  // `next`.
  expect((await ask($baseUrl.userInfo, {}, old)).code).toBe(401);
  expect(await around(next)).toEqual(["d2", "chat-1006-inst2"]);
  expect(await around(String((await switchTo("1", next)).data))).toEqual(before);
});

test("a change of coach is asked for once, and comes when the coach agrees", async () => {
  const token = await tokenOf(4);
  const apply = () =>
    ask($baseUrl.addApply, { dietitianId: "d3", notes: "11", nowDietitianId: "d1" }, token);
  const coach = async () => (await ask($baseUrl.dieMy, {}, token)).data;
  expect((await apply()).code).toBe(200);
  expect((await apply()).data).toBe("每个服务周期只能更换1次");
  // Until the coach agrees, the application is only noted and d1 remains the coach.
  expect(await coach()).toMatchObject({ dietitianId: "d1", isApplyFor: true, isApply: false });
  await standIn("agree", { phone: "13800000004", to: "change" });
  expect(await coach()).toMatchObject({ dietitianId: "d3", isApply: true });
});

test("a service starts on the day that its coach has confirmed, rests in a pause, and ends", async () => {
  const phone = "13800000001";
  const token = await tokenOf(1);
  // `dayjs()` reads the date already moved, so the calls add up: `liveOn(2)` and then `liveOn(1)`
  // is three days after the start.
  const liveOn = (days: number) =>
    vi.useFakeTimers({ toFake: ["Date"], now: dayjs().add(days, "day").valueOf() });
  const standing = async () => {
    const { userType, vipDay } = Object((await ask($baseUrl.userInfo, {}, token)).data);
    return [userType, vipDay];
  };
  const reserveIn = (days: number) => {
    const dateStr = dayjs().add(days, "day").format("YYYY-MM-DD 00:00:00");
    return ask($baseUrl.user_userReserveVipService, { dateStr }, token);
  };
  const agree = (to: string) => standIn("agree", { phone, to });

  const id = await buy();
  await ask($baseUrl.order_proxyOrder_getPhoneCode, { id }, token);
  await ask($baseUrl.order_proxyOrder_activateByCode, { id, code: lastCode() }, token);
  // No day can be reserved before a coach has been chosen.
  expect((await reserveIn(3)).data).toBe("请先选择你的专属营养教练");
  await ask($baseUrl.user_confirmDietitian, { dietitianId: "d2" }, token);
  // Only the timeouts are faked here, so the coach's delayed look can be run through at once while
  // the date stays as it is.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  await reserveIn(3);
  vi.advanceTimersByTime(10_000); // until the coach has looked
  await reserveIn(3);
  liveOn(2);
  // One day before the reserved one, the service is still waiting: type 2, and no day served.
  expect(await standing()).toEqual([2, 0]);
  liveOn(1);
  // The reserved day has come and counts as day 1. Nine days on it is day 10.
  expect(await standing()).toEqual([4, 1]);
  liveOn(9);
  expect(await standing()).toEqual([4, 10]);
  const log = await ask($baseUrl.selectUserLog, { informType: 0, index: 1, max: 10 }, token);
  // On day 10 nine full days are over, enough for the first week of seven but not for a second.
  expect(Object(log.data).list[0].title).toBe("第1周减脂周报已生成");

  await ask($baseUrl.applyStopService, {}, token);
  await agree("pause");
  const pausedOn = dayjs().format("YYYY-MM-DD");
  liveOn(30);
  // The day of the pause is not served, so the count falls from 10 to 9, and 30 days of rest leave
  // it there.
  expect(await standing()).toEqual([3, 9]);
  const { stopVIPTime } = Object((await ask($baseUrl.showMealPlan, { type: 1 }, token)).data);
  expect(stopVIPTime).toBe(pausedOn);
  await reserveIn(1);
  await agree("start");
  liveOn(1);
  // The service goes on where it stopped: its start and end have both moved by the 31 days of
  // rest, so the first day back is day 10 again.
  expect(await standing()).toEqual([4, 10]);
  liveOn(80);
  // 10 + 80 = 90, the last day, which is still served. The day after, the member has graduated
  // (type 5) and the count stays at 90.
  expect(await standing()).toEqual([4, 90]);
  const { beVipTime } = Object((await ask($baseUrl.fatMsg, {}, token)).data);
  expect(beVipTime).toBe(`服务至${dayjs().format("YYYY-MM-DD")}`);
  liveOn(1);
  expect(await standing()).toEqual([5, 90]);
});

test("key tasks are done where their records say so", async () => {
  const token = await tokenOf(8);
  // Gives the tasks still to be done, by their places counted from 1; a `workStatus` of 2 or more
  // counts as done.
  const open = async () => {
    const tasks = (await ask($baseUrl.majorEvent_showListByNewbie, {}, token)).data;
    return Object(tasks).flatMap(({ workStatus }: MajorEvent, place: number) =>
      workStatus < 2 ? [1 + place] : [],
    );
  };
  expect(await open()).toEqual([1, 2, 3, 4, 5, 6]);
  const weighIn = { bodyWeight: 66, resistance: 0, tippedType: 0 } as const;
  await ask($baseUrl.upperScale, weighIn, token);
  const { id } = Object((await ask($baseUrl.selectCompleteJump, {}, token)).data);
  await ask($baseUrl.confirmOriginalWeight, { weightId: id }, token);
  // Weighing in and confirming that weight is not enough for task 4, which is closed only after
  // the calls below.
  expect(await open()).toContain(4);
  const girths = { bodyWaistline: 80, bodyHips: 95, bodyThigh: 55, bodyArm: 28 };
  await ask($baseUrl.girthClockIn, girths, token);
  await ask($baseUrl.updateConfirmGoods, { orderId: "100801" }, token);
  await ask($baseUrl.user_updateUserInfo, { appVersions: "1.0.0" }, token);
  // By now 3, 4 and 6 are done, through the ordinary calls alone: none of them names a task.
  expect(await open()).toEqual([1, 2, 5]);
});
