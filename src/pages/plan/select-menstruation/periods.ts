import dayjs from "dayjs";
import { timeBetween } from "@/api/serverClock";
import type { MenstruationRecord } from "@/types/menstruation";

/** A period lasts no longer, and no more than two fall into such a span. In days. */
const LONGEST = 28;
/** So many days before and after a period change it. */
const EDIT_ZONE = 5;
/** No other one begins so close before a period. */
const NO_START = 6;

const NEW = "new-";

/** All periods of the user, and those that are to be submitted. Days are "YYYY-MM-DD". */
export interface Periods {
  allMenstruationList: MenstruationRecord[];
  editMenstruationList: MenstruationRecord[];
}

const isOpen = ({ endDateStr }: MenstruationRecord) => endDateStr === "";

/** Open periods are submitted in any case. */
export const periodsOf = (list: MenstruationRecord[]): Periods => ({
  allMenstruationList: list,
  editMenstruationList: list.filter(isOpen),
});

const daysFrom = (day: string, later: string) => timeBetween(day, later, "day");
/** Counts both ends. */
const lengthOf = (first: string, last: string) => daysFrom(first, last) + 1;
const lastDayOf = ({ startDateStr, durationOfDays }: MenstruationRecord) =>
  dayjs(startDateStr)
    .add(durationOfDays - 1, "day")
    .format("YYYY-MM-DD");

/** What a day of the calendar offers. */
export interface DayCell {
  day: string;
  /** It lies in a period. */
  isActive: boolean;
  /** The edit zone before or after a period. */
  clickType: "start" | "end" | null;
  /** How many edit zones cover it. */
  clickCount: number;
  /** How many periods lie close to it. */
  count: number;
  canNew: boolean;
  /** The period to which all this belongs; the later one where there are two. */
  id: string;
}

/** The marks of a month's days. */
export function markDays(days: string[], { allMenstruationList }: Periods): DayCell[] {
  const cells = days.map((day): DayCell => ({
    day,
    isActive: false,
    clickType: null,
    clickCount: 0,
    count: 0,
    canNew: true,
    id: "",
  }));
  const month = dayjs(days[0]);
  const near = allMenstruationList.filter((period) => isNear(period, month));
  for (const period of near) {
    for (const cell of cells) markZones(cell, period, month);
  }
  for (const period of near) {
    for (const cell of cells) {
      if (cell.day < period.startDateStr || cell.day > lastDayOf(period)) continue;
      cell.isActive = true;
      cell.id = period.id;
    }
  }
  return cells;
}

/** Whole months that a day lies after `month`. */
const monthsAfter = (month: dayjs.Dayjs, day: string) =>
  dayjs(day).startOf("month").diff(month, "month");

function isNear(period: MenstruationRecord, month: dayjs.Dayjs): boolean {
  const start = monthsAfter(month, period.startDateStr);
  const last = monthsAfter(month, lastDayOf(period));
  return start === 0 || start === 1 || last === 0 || last === -1;
}

function markZones(cell: DayCell, period: MenstruationRecord, month: dayjs.Dayjs) {
  const daysAfter = daysFrom(lastDayOf(period), cell.day);
  const daysBefore = daysFrom(cell.day, period.startDateStr);
  if (countsFor(cell.day, period, month)) cell.count += 1;
  if (daysBefore >= 1 && daysBefore <= NO_START) cell.canNew = false;

  const isAfter = daysAfter >= 1 && daysAfter <= EDIT_ZONE;
  const isBefore = daysBefore >= 1 && daysBefore <= EDIT_ZONE;
  if (!isAfter && !isBefore) return;
  cell.clickType = isAfter ? "end" : "start";
  cell.clickCount += 1;
  cell.id = period.id;
}

/** A period counts for its whole month, and for as many days as one may last in the next ones. */
function countsFor(day: string, period: MenstruationRecord, month: dayjs.Dayjs): boolean {
  const { startDateStr, durationOfDays } = period;
  const lastDay = lastDayOf(period);
  if (monthsAfter(month, lastDay) < 0) return daysFrom(lastDay, day) <= LONGEST;
  if (monthsAfter(month, startDateStr) > 0) return daysFrom(day, startDateStr) <= LONGEST;

  // At the ends of a long month, a period of two days is further away than that.
  if (durationOfDays !== 2 || month.daysInMonth() !== 31) return true;
  const date = dayjs(day).date();
  if (dayjs(lastDay).date() === 2) return date !== 31;
  return dayjs(startDateStr).date() !== 30 || date !== 1;
}

const find = ({ allMenstruationList }: Periods, id: string) =>
  allMenstruationList.find((period) => period.id === id);

/** 0 has it come, 1 has it gone, 2 has it come, on a day after an open period. */
export interface Question {
  menstruationType: 0 | 1 | 2;
  isYes: boolean;
}
const noPeriod: Question = { menstruationType: 0, isYes: false };

export const questions = ["大姨妈来了", "大姨妈走咯", "大姨妈来了"];

export function questionOf(cell: DayCell | undefined, periods: Periods): Question {
  const period = cell && find(periods, cell.id);
  if (!cell || !period) return noPeriod;
  if (cell.isActive) {
    if (cell.clickCount > 0) return noPeriod;
    if (cell.day === period.startDateStr) return { menstruationType: 0, isYes: true };
    return { menstruationType: 1, isYes: cell.day === period.endDateStr };
  }
  if (cell.clickType === "start") return noPeriod;
  return { menstruationType: isOpen(period) ? 2 : 1, isYes: false };
}

/** 0 it would last too long, 1 there would be too many, 2 the user confirms its last day. */
export type Tip = 0 | 1 | 2;
/** To be asked before a period's start moves. */
export interface StartMove {
  period: MenstruationRecord;
  day: string;
}

/** Does what the chosen day offers, or says what keeps it from that. */
export function answer(cell: DayCell, periods: Periods): Tip | StartMove | null {
  const { day } = cell;
  const period = find(periods, cell.id);
  if (cell.isActive) {
    if (cell.clickCount > 0 || !period) return null;
    if (day === period.startDateStr) return remove(period, periods);
    if (day === period.endDateStr) return 2;
    return endOn(day, period, periods);
  }
  if (cell.clickCount > 1) return 1;
  if (period && cell.clickType === "start") return { period, day };
  if (period) return (isOpen(period) ? extendTo : endOn)(day, period, periods);

  const open = periods.allMenstruationList.find(isOpen);
  if (open) return day < open.startDateStr ? { period: open, day } : extendTo(day, open, periods);
  if (!cell.canNew || cell.count > 1) return 1;
  return begin(day, periods);
}

function remove(period: MenstruationRecord, periods: Periods): null {
  const isOther = ({ id }: MenstruationRecord) => id !== period.id;
  periods.allMenstruationList = periods.allMenstruationList.filter(isOther);
  periods.editMenstruationList = periods.editMenstruationList.filter(isOther);
  if (!period.id.startsWith(NEW)) {
    const deleted = { id: period.id, startDateStr: "", endDateStr: "", durationOfDays: 0 };
    periods.editMenstruationList.push(deleted);
  }
  return null;
}

function begin(startDateStr: string, periods: Periods): null {
  const id = NEW + Date.now();
  return keep({ id, startDateStr, endDateStr: "", durationOfDays: 1 }, periods);
}

export const moveStart = ({ period, day }: StartMove, periods: Periods) =>
  change(
    { ...period, startDateStr: day, durationOfDays: lengthOf(day, lastDayOf(period)) },
    periods,
  );

const endOn = (day: string, period: MenstruationRecord, periods: Periods) =>
  change(
    { ...period, endDateStr: day, durationOfDays: lengthOf(period.startDateStr, day) },
    periods,
  );

const extendTo = (day: string, period: MenstruationRecord, periods: Periods) =>
  change({ ...period, durationOfDays: lengthOf(period.startDateStr, day) }, periods);

function change(period: MenstruationRecord, periods: Periods): Tip | null {
  if (period.durationOfDays > LONGEST) return 0;
  const runsOver = periods.allMenstruationList.some(
    (other) =>
      other.id !== period.id &&
      other.startDateStr <= lastDayOf(period) &&
      lastDayOf(other) >= period.startDateStr,
  );
  return runsOver ? 1 : keep(period, periods);
}

/** Keeps its place in the lists. */
function keep(period: MenstruationRecord, periods: Periods): null {
  periods.allMenstruationList = replaceIn(periods.allMenstruationList, period);
  periods.editMenstruationList = replaceIn(periods.editMenstruationList, period);
  return null;
}

const replaceIn = (list: MenstruationRecord[], period: MenstruationRecord) =>
  list.some(({ id }) => id === period.id)
    ? list.map((other) => (other.id === period.id ? period : other))
    : [...list, period];

/** The changes as the server takes them: it gives new periods their id. */
export const changesOf = ({ editMenstruationList }: Periods): MenstruationRecord[] =>
  editMenstruationList.map(({ id, startDateStr, endDateStr, durationOfDays }) => ({
    id: id.startsWith(NEW) ? "" : id,
    startDateStr,
    endDateStr,
    durationOfDays,
  }));
