import dayjs, { type Dayjs } from "dayjs";
import type { LifeRecordRequest } from "@/types/lifeRecord";
import type { Member } from "./domains/members";
import { pageOf } from "./lists";

/**
 * The days before today on which a member in service has kept records, the oldest first: forty,
 * with gaps. Other members' records begin empty.
 */
export const recordedDays = (member: Member): Dayjs[] =>
  member.vipType === 4
    ? Array.from({ length: 40 }, (_, day) => 40 - day)
        .filter((ago) => ago % 7 !== 5 && ago !== 12)
        .map((ago) => dayjs().startOf("day").subtract(ago, "day"))
    : [];

/** By the calendar. */
export const daysBetween = (from: Dayjs, to: Dayjs) =>
  to.startOf("day").diff(from.startOf("day"), "day");

export const dayText = (time: Dayjs) => time.format("YYYY-MM-DD");
export const timeText = (time: Dayjs) => time.format("YYYY-MM-DD HH:mm:ss");

/** What happened on each day, in its order. */
export function byDay<Row extends { at: Dayjs }>(rows: Row[]): { day: string; rows: Row[] }[] {
  const days = new Map<string, Row[]>();
  for (const row of rows) {
    const day = dayText(row.at);
    days.set(day, [...(days.get(day) ?? []), row]);
  }
  return [...days].map(([day, ofDay]) => ({ day, rows: ofDay }));
}

/** The records of the days that the app asks for, of which each names its own, the newest first. */
export function historyPage<Row>(
  rows: Row[],
  dayOf: (row: Row) => string,
  { startTime, endTime, pageIndex, pageSize }: Record<keyof LifeRecordRequest, string>,
) {
  const isWanted = (row: Row) => {
    const day = dayOf(row).slice(0, 10);
    return (!startTime || day >= startTime) && (!endTime || day <= endTime);
  };
  return pageOf(rows.filter(isWanted).toReversed(), pageIndex, pageSize);
}
