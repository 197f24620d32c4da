import dayjs from "dayjs";
import { each } from "../../records";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { menuOf } from "./menus";
import { recordPast } from "./past";
import { dateOf, type DayRecord, type MealRecord, openDay } from "./records";

const daysOf = each<Member, Map<string, DayRecord | undefined>>(() => new Map());

/** How many days a date lies ahead of today. */
const daysAhead = (date: string) => dayjs(date).diff(dayjs().startOf("day"), "day");

/** Days for which the dietitian has made no plan. */
const isUnplanned = (ahead: number) => ahead < 0 && ahead % 6 === 0;

const hasPlans = (member: Member, date: string) =>
  /^\d{4}-\d\d-\d\d$/.test(date) && date >= dateOf(member.createdAt) && daysAhead(date) <= 1;

/** A member's plan for a date, from the first day to tomorrow. */
export function findDay(member: Member, date: string): DayRecord | undefined {
  if (!hasPlans(member, date)) return undefined;
  const days = daysOf(member);
  if (!days.has(date)) {
    const ahead = daysAhead(date);
    const day = isUnplanned(ahead) ? undefined : openDay(menuOf(dayjs(date).date()));
    if (day) recordPast(member, day, ahead);
    days.set(date, day);
  }
  return days.get(date);
}

/** The day to which a record belongs; one without a plan gets an empty one. */
export function dayToRecord(member: Member, date: string): DayRecord {
  if (!hasPlans(member, date)) throw refuse("日期不正确");
  if (daysAhead(date) > 0) throw refuse("还没到这一天，不能打卡");
  const day = findDay(member, date) ?? openDay([]);
  daysOf(member).set(date, day);
  return day;
}

/** The member's plan next to a date. */
export function neighbour(member: Member, date: string, direction: number): string {
  const next = dateOf(dayjs(date).add(direction, "day"));
  if (!hasPlans(member, next))
    throw refuse(direction < 0 ? "没有更早的餐单了" : "没有更晚的餐单了");
  return next;
}

/** Finds a meal among the member's own. */
export function mealOf(member: Member, planId: string, mealId: string): MealRecord {
  const day = [...daysOf(member).values()].find((one) => one?.id === planId);
  const meal = day?.itemsV2.find(({ id }) => id === mealId);
  if (!meal) throw refuse("餐单不存在");
  return meal;
}
