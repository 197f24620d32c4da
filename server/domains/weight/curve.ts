/*
 * Turns a member's weigh-ins into the points of a weight curve. The requested type either gives a
 * fixed run of days, gaps included, or picks the days with a weigh-in from a period. Both ways end
 * in curve, which looks the days up by their YYYY-MM-DD text.
 */
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { WeightCurvePoint } from "@/types/weightRecord";
import { on } from "../../api";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { services } from "../service";
import { weighIns } from "../weight";

/** Types of a curve that hold every day, also the empty ones. */
const fullDays: Partial<Record<string, number>> = { 1: 7, 2: 30 };

/**
 * Empty text means no limit was given, and the caller chooses what applies instead. Text that is
 * no date is refused.
 */
function dayFrom(text: string): Dayjs | undefined {
  if (!text) return undefined;
  const day = dayjs(text);
  if (!day.isValid()) throw refuse("日期不正确");
  return day;
}

/** The last weigh-in of each day. */
const weightsByDay = (member: Member) =>
  new Map(weighIns(member).map(({ at, weight }) => [at.format("YYYY-MM-DD"), weight]));

function curve(member: Member, days: string[]): WeightCurvePoint[] {
  const weights = weightsByDay(member);
  // Over so long a range the same month and day can come twice, so the labels need the year.
  const isLong = dayjs(days.at(-1)).diff(days[0], "day") > 360;
  return days.map((dateInfo) => ({
    dateInfo,
    dateStr: dayjs(dateInfo).format(isLong ? "YYYY/MM/DD" : "MM/DD"),
    bodyWeight: weights.get(dateInfo) ?? null,
  }));
}

/** From the first day in service to the last. */
function servedDays(member: Member) {
  const { since, until } = services(member);
  return { start: since, end: until.subtract(1, "day") };
}

export const handlers = [
  on($baseUrl.getWeightCurve).forMember(({ member, data: { type, ...data } }) => {
    const end = dayFrom(data.endDateTime) ?? dayjs();
    const count = fullDays[type];
    if (count) {
      // For 7 days, place 0 is six days before the end and place 6 is the end itself.
      const days = Array.from({ length: count }, (_, place) =>
        end.subtract(count - 1 - place, "day"),
      );
      return curve(
        member,
        days.map((day) => day.format("YYYY-MM-DD")),
      );
    }
    // Type "4" ignores the dates sent. Without a start, each day is compared with itself below, so
    // nothing is too early.
    const period = type === "4" ? servedDays(member) : { start: dayFrom(data.starDateTime), end };
    const isWanted = (day: string) =>
      !dayjs(day).isBefore(period.start ?? day, "day") && !dayjs(day).isAfter(period.end, "day");
    return curve(member, [...weightsByDay(member).keys()].filter(isWanted));
  }),
];
