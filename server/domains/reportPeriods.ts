import dayjs, { type Dayjs } from "dayjs";
import type { DietReportType } from "@/types/dietReport";
import { timeText } from "../history";
import { each } from "../records";
import { refuse } from "../refusal";
import type { Member } from "./members";
import { catchUp as catchUpService, dayOf, services } from "./service";

/** A time of service that is over, and of which reports tell from the member's records. */
export interface ReportPeriod {
  readonly id: string;
  readonly type: DietReportType;
  /** Among those of its type, from 1 on. */
  readonly number: number;
  /** The first days of its weeks. */
  readonly weeks: Dayjs[];
  readonly days: Dayjs[];
  readonly first: Dayjs;
  readonly last: Dayjs;
  /** How many days the service had lasted at its end. */
  readonly serviceDay: number;
  readonly writtenAt: Dayjs;
  readTime: string;
  /** What the member has answered to its summary. */
  readonly answer?: string;
}

const names: Record<DietReportType, string> = { 1: "weekly", 2: "monthly", 3: "graduation" };
const WEEKS_OF_A_MONTH = 4;

export const daysOfWeek = (first: Dayjs) =>
  Array.from({ length: 7 }, (_, day) => first.add(day, "day"));

interface Periods {
  /** The oldest first. */
  list: ReportPeriod[];
  /** Up to which day of the service they tell. */
  day: number;
}

const ofType = ({ list }: Periods, type: DietReportType) => list.filter((one) => one.type === type);

/** A week ends with each seventh day of service, a month with each fourth week, and all with graduation. */
function addEnded(member: Member, own: Periods) {
  if (member.vipType === 1) return;
  const served = dayOf(member, dayjs().subtract(1, "day"));
  if (served < own.day) own.day = 0; // another service has begun

  const add = (type: DietReportType, weeks: Dayjs[]) => {
    const number = ofType(own, type).length + 1;
    const days = weeks.flatMap(daysOfWeek);
    const [first = dayjs(), last = first] = [days[0], days.at(-1)];
    const morningAfter = last.add(1, "day").hour(8);
    own.list.push({
      ...{ id: `${member.id}-${names[type]}-${number}`, type, number, weeks, days, first, last },
      ...{ serviceDay: own.day, readTime: "" },
      writtenAt: morningAfter.isAfter(dayjs()) ? dayjs() : morningAfter,
    });
  };
  const weeksOfAll = () => ofType(own, 1).flatMap(({ weeks }) => weeks);

  while (own.day + 7 <= served) {
    const first = services(member).since.startOf("day").add(own.day, "day");
    own.day += 7;
    add(1, [first]);
    const weeks = weeksOfAll();
    if (weeks.length % WEEKS_OF_A_MONTH === 0) add(2, weeks.slice(-WEEKS_OF_A_MONTH));
  }
  const isTold = own.list.length === 0 || own.list.at(-1)?.type === 3;
  if (member.vipType === 5 && !isTold) add(3, weeksOfAll());
}

const periods = each((member): Periods => {
  const own: Periods = { list: [], day: 0 };
  addEnded(member, own);
  const read = own.list.slice(0, -2).map((period) => ({
    ...period,
    readTime: timeText(period.last.add(33, "hour")),
    answer: "收到，晚餐从今天开始改！",
  }));
  own.list.splice(0, read.length, ...read);
  return own;
});

export function catchUp(member: Member) {
  catchUpService(member);
  addEnded(member, periods(member));
}

/** The newest first. */
export const periodsOf = (member: Member, type: DietReportType) =>
  ofType(periods(member), type).toReversed();

export function periodWith(member: Member, id: string): ReportPeriod {
  const found = periods(member).list.find((one) => one.id === id);
  if (!found) throw refuse("报告不存在");
  return found;
}
