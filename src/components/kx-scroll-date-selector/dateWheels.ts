import dayjs from "dayjs";
import { serverDay } from "@/common/ults/formats";
import { numbers } from "../numbers";

const daysOfMonth = (year: number, month: number): number => new Date(year, month, 0).getDate();

export const dateText = (...parts: [year: number, month: number, day: number]): string =>
  parts.map((part) => String(part).padStart(2, "0")).join("-");

/** The date that a text names; without one, today's day in the last year on offer. */
export function startDate(text: string, lastYear: number, today = dayjs(serverDay())) {
  const [year = lastYear, month = today.month() + 1, day = today.date()] = text
    ? text.split("-").map(Number)
    : [];
  return { year, month, day };
}

/** What the wheels offer between two days ("YYYY-MM-DD"), both included. */
export function wheelsBetween(first: string, last: string) {
  const [firstYear = 0, firstMonth, firstDay] = first.split("-").map(Number);
  const [lastYear = 0, lastMonth, lastDay] = (last < first ? first : last).split("-").map(Number);
  const isFirst = (year: number, month = firstMonth) => year === firstYear && month === firstMonth;
  const isLast = (year: number, month = lastMonth) => year === lastYear && month === lastMonth;
  return {
    years: numbers(firstYear, lastYear),
    months: (year: number) =>
      numbers((isFirst(year) && firstMonth) || 1, (isLast(year) && lastMonth) || 12),
    days: (year: number, month: number) =>
      numbers(
        (isFirst(year, month) && firstDay) || 1,
        (isLast(year, month) && lastDay) || daysOfMonth(year, month),
      ),
  };
}

/** The place of a number in a run of them, or of the one next to it. */
export const placeOf = (wanted: number, items: number[]): number =>
  Math.min(Math.max(wanted - (items[0] ?? 0), 0) || 0, items.length - 1);
