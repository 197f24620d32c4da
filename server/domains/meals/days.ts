import dayjs from "dayjs";
import { each } from "../../records";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { menuOf } from "./menus";
import { recordPast } from "./past";
import { dateOf, type DayRecord, type MealRecord, openDay } from "./records";

const plannedDay = (date: string) => openDay(menuOf(dayjs(date).date()));

/** Days of the past for which the dietitian has made no plan. */
const isUnplanned = (ago: number) => ago > 0 && ago % 6 === 0;

/** By date. A day that comes later gets its plan when it is first asked for. */
const daysOf = each((member) => {
  const days = new Map<string, DayRecord | undefined>();
  const count = dayjs().startOf("day").diff(member.createdAt.startOf("day"), "day");
  for (let ago = count; ago >= 0; ago--) {
    const date = dateOf(dayjs().subtract(ago, "day"));
    const day = isUnplanned(ago) ? undefined : plannedDay(date);
    if (day) recordPast(member, day, ago);
    days.set(date, day);
  }
  return days;
});

const isAhead = (date: string) => date > dateOf(dayjs());

const hasPlans = (member: Member, date: string) =>
  /^\d{4}-\d\d-\d\d$/.test(date) &&
  date >= dateOf(member.createdAt) &&
  date <= dateOf(dayjs().add(1, "day"));

/** A member's plan for a date, from the first day to tomorrow. */
export function findDay(member: Member, date: string): DayRecord | undefined {
  if (!hasPlans(member, date)) return undefined;
  const days = daysOf(member);
  if (!days.has(date)) days.set(date, plannedDay(date));
  return days.get(date);
}

/** The day to which a record belongs; one without a plan gets an empty one. */
export function dayToRecord(member: Member, date: string): DayRecord {
  if (!hasPlans(member, date)) throw refuse("日期不正确");
  if (isAhead(date)) throw refuse("还没到这一天，不能打卡");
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
