/*
 * Stores the menstruation records of each member and tells whether a given day falls in one.
 * Submitting a list, starting a period and ending one all go through changed, which checks
 * everything and returns a new list. The handlers store that list only when nothing was refused,
 * so a failed request leaves the old one as it was. Days are texts in year-month-day form, which
 * compare in the order of the calendar.
 */
import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { MenstruationRecord } from "@/types/menstruation";
import {
  menstruationTurnDown,
  menstruationTurnOn,
} from "@/pages/my/menu-detail/components/datePicker/periodEndpoints";
import { on } from "../api";
import { dayText } from "../history";
import { each } from "../records";
import { refuse } from "../refusal";
import type { Member } from "./members";

/**
 * In days; limits the length of a recorded period as well as how long an open one counts.
 */
const LONGEST = 28;

const ago = (days: number) => dayText(dayjs().subtract(days, "day"));
/**
 * Both ends count: period(88, 6) runs from 88 to 83 days ago.
 */
const period = (startsAgo: number, durationOfDays: number): MenstruationRecord => ({
  id: randomUUID(),
  startDateStr: ago(startsAgo),
  endDateStr: ago(startsAgo - durationOfDays + 1),
  durationOfDays,
});

/**
 * The list sits in an object so that the handlers can replace it as a whole.
 */
const periods = each((member: Member): { list: MenstruationRecord[] } => ({
  list:
    member.vipType === 4 && member.sex === 0 ? [period(88, 6), period(59, 5), period(30, 5)] : [],
}));

/**
 * The first day counts, so a start on the 1st with 5 days ends on the 5th. An open period with a
 * length of 1 ends on its start day here.
 */
const lastDay = ({ startDateStr, durationOfDays }: MenstruationRecord) =>
  dayText(dayjs(startDateStr).add(durationOfDays - 1, "day"));

/** An open period goes on until the member ends it, four weeks at most. */
export const isInPeriod = (member: Member, day: Dayjs) =>
  periods(member).list.some(
    (one) =>
      dayText(day) >= one.startDateStr &&
      (one.endDateStr
        ? dayText(day) <= one.endDateStr
        : day.diff(dayjs(one.startDateStr), "day") < LONGEST),
  );

/**
 * The pattern is needed because dayjs also reads other ways of writing a date, which would break
 * the comparison as text.
 */
const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text) && dayjs(text).isValid();

/**
 * An empty end marks an open period and skips the comparison with the length. The latest last day
 * allowed is ago(-1), which is tomorrow.
 */
function check(one: MenstruationRecord) {
  const { startDateStr, endDateStr, durationOfDays } = one;
  const isLength = Number.isInteger(durationOfDays) && durationOfDays > 0;
  if (!isDay(startDateStr) || !isLength || durationOfDays > LONGEST) throw refuse("经期日期不正确");
  if (endDateStr && endDateStr !== lastDay(one)) throw refuse("经期日期不正确");
  // The phone's day may have begun already.
  if (lastDay(one) > ago(-1)) throw refuse("经期不能晚于今天");
}

/** The list with the changes, all of them or none. */
function changed(list: MenstruationRecord[], changes: MenstruationRecord[]): MenstruationRecord[] {
  // Changes go into this map, never into the list that was passed in.
  const known = new Map(list.map((one) => [one.id, one]));
  for (const { id, startDateStr, endDateStr, durationOfDays } of changes) {
    if (id && !known.has(id)) throw refuse("经期记录不存在，请重新打开页面");
    // An id with both dates empty is the request to delete that record.
    if (id && !startDateStr && !endDateStr) {
      known.delete(id);
      continue;
    }
    // Without an id the record is new; with one it replaces the stored record.
    const one = { id: id || randomUUID(), startDateStr, endDateStr, durationOfDays };
    check(one);
    known.set(one.id, one);
  }
  const sorted = [...known.values()].sort((a, b) => (a.startDateStr < b.startDateStr ? -1 : 1));
  // After sorting by start, comparing neighbours is enough. A period that ends on the 5th allows
  // the next from the 6th on; equal starts count as an overlap.
  const overlap = sorted.some((one, place) => {
    const next = sorted[place + 1];
    return next && next.startDateStr <= lastDay(one);
  });
  if (overlap) throw refuse("经期不能重叠");
  return sorted;
}

export const handlers = [
  on($baseUrl.getAllMenstruation).forMember(({ member }) => periods(member).list),

  on($baseUrl.submitMenstruation).forMember(({ member, data }) => {
    const own = periods(member);
    own.list = changed(own.list, data.dateList);
  }),

  on(menstruationTurnOn).forMember(({ member, data: { startTime } }) => {
    const own = periods(member);
    // The empty id makes changed add a record, and a length of 1 is the least that check accepts.
    const started = { id: "", startDateStr: startTime, endDateStr: "", durationOfDays: 1 };
    own.list = changed(own.list, [started]);
  }),

  on(menstruationTurnDown).forMember(({ member, data: { endTime, recordId } }) => {
    const own = periods(member);
    const ended = own.list.find(({ id }) => id === recordId);
    if (!ended) throw refuse("经期记录不存在");
    // From the 3rd to the 7th is a difference of 4 and a length of 5. An end before the start
    // gives 0 or less, which check refuses.
    const durationOfDays = dayjs(endTime).diff(ended.startDateStr, "day") + 1;
    own.list = changed(own.list, [{ ...ended, endDateStr: endTime, durationOfDays }]);
  }),
];
