import type { Dayjs } from "dayjs";
import { dayText } from "../history";
import { girthClockIns } from "./girths";
import { findDay } from "./meals/days";
import type { Member } from "./members";
import type { ReportPeriod } from "./reportPeriods";
import { weighIns } from "./weight";
import { compositionOf } from "./weight/composition";
import { summaryOf } from "./yesterday";

interface Measured {
  at: Dayjs;
  value: number;
}

const girth = (key: "waistline" | "hips" | "thigh" | "arm") => (member: Member) =>
  girthClockIns(member).map((clockIn): Measured => ({ at: clockIn.at, value: clockIn[key] }));

/** What is measured of a body, each the oldest first. */
export const measures = {
  weight: (member: Member) =>
    weighIns(member).map(({ at, weight }): Measured => ({ at, value: weight })),
  fatRate: (member: Member) =>
    weighIns(member).flatMap((weighIn): Measured[] => {
      const value = compositionOf(member, weighIn)?.fatRate;
      return value === undefined ? [] : [{ at: weighIn.at, value }];
    }),
  waist: girth("waistline"),
  hips: girth("hips"),
  thigh: girth("thigh"),
  arm: girth("arm"),
};

/** From what was known when a period began to its last figure; undefined when it has none. */
export function changeIn({ first, last }: ReportPeriod, measured: Measured[]) {
  const latest = measured.findLast(({ at }) => !at.isAfter(last, "day"));
  if (!latest || latest.at.isBefore(first, "day")) return undefined;
  const before =
    measured.findLast(({ at }) => !at.isAfter(first, "day")) ??
    measured.find(({ at }) => !at.isBefore(first, "day")) ??
    latest;
  return {
    from: before.value,
    to: latest.value,
    change: Math.round((latest.value - before.value) * 10) / 10,
    isSingle: before === latest,
  };
}

/** Breakfast, lunch and supper of a day as they were eaten; points only from the dietitian. */
export const mealsOn = (member: Member, day: Dayjs) =>
  (findDay(member, dayText(day))?.itemsV2 ?? []).map((meal) => ({
    id: meal.id,
    isEaten: meal.clockInStatus === 1,
    points: meal.scoreStatus ? Number(meal.scoreMsg ?? 0) : 0,
    picture: meal.clockInPathList[0] ?? "",
  }));

/** What the member has told of the days afterwards. */
export const summariesOf = (member: Member, days: Dayjs[]) =>
  days.flatMap((day) => summaryOf(member, day) ?? []);
