/*
 * Keeps the plans that members make for their next day, at most one new plan for each day of
 * planning. Reading returns the latest plan, or a blank form if there is none; sending the form
 * replaces the plan of the same date or appends a new one. An update finds its plan by id instead.
 * Plans are stored under the date on which they were made, and the daily task looks for today's
 * date.
 */
import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { TomorrowPlan, TomorrowPlanItem } from "@/types/tomorrowPlan";
import { on } from "../../api";
import { createFormDay } from "../../formDay";
import { recordedDays } from "../../history";
import { each } from "../../records";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { dateOf } from "./records";

/** What the form starts from before a member has planned anything. */
const blank = (): TomorrowPlan["itemList"] =>
  (
    [
      ["breakfast", "08:00"],
      ["lunch", "12:00"],
      ["supper", "18:30"],
    ] as const
  ).map(([code, predictDiningTime]) => ({
    code,
    whereEat: null,
    dingWay: null,
    isKnow: null,
    desc: "",
    predictDiningTime,
  }));

/**
 * One for each meal, in the form's order. A sample plan uses it just where the member knows what
 * she will eat: in her first plan, lunch has (0 + 1) % 4 = 1, so it is unknown and its text stays
 * empty.
 */
const dishes = ["燕麦粥、水煮蛋", "糙米饭、清蒸鱼、西蓝花", "玉米、鸡胸肉沙拉"];

/** One for each day on which a member planned, the latest last. */
export const plansOf = each((member: Member): TomorrowPlan[] =>
  recordedDays(member).map((day, index) => ({
    id: randomUUID(),
    dateStr: dateOf(day),
    itemList: blank().map((item, place) => ({
      ...item,
      whereEat: (index + place) % 3,
      dingWay: (index + 2 * place) % 3,
      isKnow: (index + place) % 4 !== 1,
      desc: (index + place) % 4 !== 1 ? (dishes[place] ?? "") : "",
    })),
  })),
);

const planMadeOn = (member: Member, date: string) =>
  plansOf(member).find(({ dateStr }) => dateStr === date);

export const hasPlannedTomorrow = (member: Member) =>
  planMadeOn(member, dateOf(dayjs())) !== undefined;

/**
 * Loaded when the form is read and asked for the date when the form is sent, so both handlers must
 * use this one object.
 */
const form = createFormDay();

function checked(items: TomorrowPlanItem[]) {
  // Exactly three meals, each with a time of two digits, a colon and two digits: "08:00" passes,
  // "8:00" does not.
  const isWhole =
    items.length === 3 && items.every((item) => /^\d\d:\d\d$/.test(item.predictDiningTime));
  if (!isWhole) throw refuse("请填写三餐的计划");
  return items;
}

export const handlers = [
  on($baseUrl.getTomorrowPlan).forMember(({ member }) => {
    form.load(member);
    // Takes the last entry as the latest, which relies on new plans being appended.
    return plansOf(member).at(-1) ?? { id: "", dateStr: "", itemList: blank() };
  }),

  on($baseUrl.tomorrowPlanClockIn).forMember(({ member, data }) => {
    // Checked before the plans are touched, so a refused form changes nothing.
    const itemList = checked(data);
    const dateStr = dateOf(form.of(member));
    const plan = planMadeOn(member, dateStr);
    // Replacing only the items keeps the plan's id and date when a member sends the form twice.
    if (plan) plan.itemList = itemList;
    else plansOf(member).push({ id: randomUUID(), dateStr, itemList });
  }),

  on($baseUrl.tomorrowPlanUpdate).forMember(({ member, data }) => {
    const plan = plansOf(member).find(({ id }) => id === data.id);
    if (!plan) throw refuse("计划不存在");
    plan.itemList = checked(data.itemList);
  }),
];
