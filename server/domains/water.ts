/*
 * Keeps a daily target and a list of drinks for a member, and answers the drink endpoints from
 * them. The drink handler appends to that list and correctWater rewrites one day of it. Today's
 * record, the day sums and the history are worked out from the list on every call, so a change to
 * it shows in all of them. Writers change the object that water(member) returns in place and keep
 * its drinks in order of time.
 */
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { WaterDay } from "@/types/lifeRecord";
import { on } from "../api";
import { byDay, historyPage, recordedDays, timeText } from "../history";
import { each } from "../records";
import { refuse } from "../refusal";
import type { Member } from "./members";

interface Drink {
  at: Dayjs;
  /** ml */
  amount: number;
}

/** A day's glasses: the hour, and how many of 100 ml. */
const glasses = [
  [7, 3],
  [9, 2],
  [11, 4],
  [14, 3],
  [16, 3],
  [19, 2],
  [21, 2],
] as const;

/**
 * The day of the month decides how many glasses a recorded day gets, from 3 to 7. On the 10th it
 * is 3 + 0, so 300 + 200 + 400 = 900 ml; on the 14th it is 3 + 4, all seven, 1900 ml.
 */
const water = each((member: Member) => ({
  target: 2000,
  /** The oldest first. */
  drinks: [
    ...recordedDays(member).flatMap((day) =>
      glasses
        .slice(0, 3 + (day.date() % 5))
        .map(([hour, count]): Drink => ({ at: day.hour(hour).minute(12), amount: 100 * count })),
    ),
    ...(member.vipType === 4 ? [{ at: dayjs(), amount: 300 }] : []),
  ],
}));

const sum = (drinks: Drink[]) => drinks.reduce((total, { amount }) => total + amount, 0);

const drinksOf = (member: Member, day: Dayjs) =>
  water(member).drinks.filter(({ at }) => at.isSame(day, "day"));

export const drunkOn = (member: Member, day: Dayjs) => sum(drinksOf(member, day));

/** What he says afterwards of a whole day: less takes from its last glasses, more counts at its end. */
export function correctWater(member: Member, day: Dayjs, total: number) {
  // Drinks of 300, 200 and 400 ml corrected to 600 become 300, 200 and 100. Corrected to 1000 they
  // all stay, and the 100 left over becomes a drink at the day's last moment.
  let left = total;
  const drunk = drinksOf(member, day).map(({ at, amount }) => {
    const part = Math.min(amount, left);
    left -= part;
    return { at, amount: part };
  });
  // Glasses cut down to nothing go, and so does an empty remainder. A total of 0 therefore leaves
  // the day without drinks.
  const corrected = [...drunk, { at: day.endOf("day"), amount: left }].filter(
    ({ amount }) => amount > 0,
  );
  // The day is replaced as a whole. Sorting puts an earlier day back before the later ones, since
  // the corrected drinks are appended at the end.
  const own = water(member);
  own.drinks = [...own.drinks.filter(({ at }) => !at.isSame(day, "day")), ...corrected].toSorted(
    (one, other) => one.at.diff(other.at),
  );
}

export const waterTarget = (member: Member) => water(member).target;

function waterDays(member: Member): WaterDay[] {
  const days = byDay(water(member).drinks).map(({ day, rows }) => {
    // The upper hour is excluded, so a drink at 12:00 counts for the afternoon alone and the three
    // parts add up to the total.
    const between = (from: number, to: number) =>
      sum(rows.filter(({ at }) => at.hour() >= from && at.hour() < to));
    return {
      id: day,
      createTime: `${day} 00:00:00`,
      totalAmount: sum(rows),
      morningDrinkAmount: between(0, 12),
      afternoonDrinkAmount: between(12, 18),
      eveningDrinkAmount: between(18, 24),
    };
  });
  // Days that tie for the highest total are all marked. Without any days this is -Infinity, but
  // then there is nothing to compare it with.
  const top = Math.max(...days.map(({ totalAmount }) => totalAmount));
  return days.map((day) => ({ ...day, historyTopDrinkMl: day.totalAmount === top }));
}

export const handlers = [
  on($baseUrl.drink).forMember(({ member, data }) => {
    const amount = Number(data.drinkAmount);
    // Negating the whole condition also refuses NaN, which is what a missing or non-numeric amount
    // becomes.
    if (!(amount > 0 && amount <= 5000)) throw refuse("喝水量不正确");
    water(member).drinks.push({ at: dayjs(), amount });
  }),

  on($baseUrl.drinkSchedule).forMember(({ member }) => ({
    drunk: drunkOn(member, dayjs()),
    target: waterTarget(member),
  })),

  on($baseUrl.getTodayDrinkRecord).forMember(({ member }) =>
    drinksOf(member, dayjs()).map(({ at, amount }) => ({
      createTime: timeText(at),
      drinkingMl: amount,
    })),
  ),

  on($baseUrl.updateDrinkMl).forMember(({ member, data }) => {
    const target = Number(data.ml);
    if (!(target >= 500 && target <= 4000)) throw refuse("每日喝水量应在500ml到4000ml之间");
    water(member).target = target;
  }),

  on($baseUrl.getDrinkRecord).forMember(({ member, data }) =>
    historyPage(waterDays(member), ({ createTime }) => createTime, data),
  ),
];
