/*
 * Tracks each member's guard days as a list of gains and one end date, `until`. The days left are
 * counted from today to that date, so they run down without any stored update. Adding and cutting
 * days both move the date, but only adding writes a record.
 */
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { GuardRecord } from "@/types/guardPeriod";
import { on } from "../api";
import { dayText, daysBetween, timeText } from "../history";
import { each } from "../records";
import { dietitian, type Member } from "./members";

type Gain = Pick<GuardRecord, "name" | "changeDays" | "type"> & Partial<GuardRecord>;

const gifts: [daysAgo: number, gain: Gain][] = [
  [3, { name: "翻牌活动", changeDays: 3, type: "Activity", objectType: "Admin" }],
  [
    12,
    {
      name: "营养教练赠送",
      changeDays: 7,
      type: "Gift",
      objectType: "Admin",
      objectName: dietitian.name,
      objectImage: dietitian.imagePath,
    },
  ],
  [40, { name: "购买守护期", changeDays: 30, type: "Buy" }],
  [
    88,
    {
      name: "购买减脂套餐赠送",
      changeDays: 15,
      type: "Gift",
      objectType: "Partner",
      objectName: "轻食实验室",
      objectImage: "",
    },
  ],
];

/**
 * The gain is spread last, so a time of its own would replace the one from `at`.
 */
const recordOf = (gain: Gain, at: Dayjs): GuardRecord => ({
  receiveTime: timeText(at),
  createTime: timeText(at),
  ...gain,
});

/** The newest gain first. What is used up goes by the calendar. */
const guardPeriods = each((member: Member) => {
  const known = member.vipType < 4 ? [] : gifts;
  const records = known.map(([daysAgo, gain]) => recordOf(gain, dayjs().subtract(daysAgo, "day")));
  // The four gains add up to 55 days, counted from now and not from the days they were received.
  const days = records.reduce((sum, { changeDays }) => sum + changeDays, 0);
  return { records, until: dayjs().add(days, "day") };
});

export function addGuardDays(member: Member, days: number) {
  const period = guardPeriods(member);
  // A period that has run out is extended from now, so no bought day falls in the past: 30 days
  // added to 10 remaining give 40, added to an expired period 30.
  const from = period.until.isAfter(dayjs()) ? period.until : dayjs();
  period.until = from.add(days, "day");
  period.records.unshift(recordOf({ name: "购买守护期", changeDays: days, type: "Buy" }, dayjs()));
}

/** They are paid back. */
export function cutGuardDays(member: Member, days: number) {
  const period = guardPeriods(member);
  // The date may move into the past; the days left are then reported as 0.
  period.until = period.until.subtract(days, "day");
}

export const handlers = [
  on($baseUrl.getRemainDaysOfGuard).forMember(({ member }) => {
    const { until } = guardPeriods(member);
    const guardDays = Math.max(0, daysBetween(dayjs(), until));
    // With 0 days left the end date is null.
    return { guardDays, guardEndTime: guardDays ? dayText(until) : null };
  }),

  on($baseUrl.getRecordOfGuard).forMember(({ member }) => guardPeriods(member).records),
];
