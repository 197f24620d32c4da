import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { VipType } from "@/types/account";
import type { SignInDay, WeighInStreak } from "@/types/weighIn";
import { on } from "../api";
import { each } from "../records";
import { refuse } from "../refusal";
import { bestWeight } from "./bodyMassIndex";
import { dietitianWrites } from "./chat/dietitian";
import { earnCoins } from "./coins";
import { type Member, members } from "./members";
import { rewardFirstWeighIn } from "./rewards";

export interface WeighIn {
  id: string;
  at: Dayjs;
  /** kg */
  weight: number;
  isFromScale: boolean;
}

/** The samples' first, last and wanted weights, kg, and how many days ago they last weighed in. */
const courses: Record<VipType, { start: number; now: number; target: number; lastDay: number }> = {
  1: { start: 64.8, now: 64.2, target: 56, lastDay: 9 },
  2: { start: 68.5, now: 68.1, target: 58, lastDay: 1 },
  3: { start: 74.6, now: 70.3, target: 64, lastDay: 16 },
  4: { start: 72.4, now: 65.9, target: 58, lastDay: 1 },
  5: { start: 70.2, now: 56.4, target: 57, lastDay: 1 },
};

const oneDecimal = (value: number) => Math.round(value * 10) / 10;

/** What a hearty meal leaves on the scale for some days. */
const swings = [0, 0, 0, 0.4, 0.3, 0.1, 0, 0, 0, 0, 0.6, 0.5, 0.3, 0.1, 0, 0];

/** How many days there are from a sample's first weigh-in to the last; newcomers have none. */
const courseDays = (member: Member) =>
  Math.max(dayjs().diff(member.createdAt, "day") - courses[member.vipType].lastDay, 0);

/** Oldest first. */
export const weighIns = each((member: Member): WeighIn[] => {
  const { start, now, lastDay } = courses[member.vipType];
  const days = courseDays(member);
  const isSkipped = (day: number) => day < days - 8 && day % 9 === 4;
  const swing = (day: number) => (day < days - 3 && swings[day % swings.length]) || 0;

  return Array.from({ length: days > 0 ? days + 1 : 0 }, (_, day) => day)
    .filter((day) => !isSkipped(day))
    .map((day) => ({
      id: randomUUID(),
      at: dayjs()
        .subtract(lastDay + days - day, "day")
        .startOf("day")
        .add(7 * 60 + ((day * 13) % 50), "minute"),
      weight: oneDecimal(start + (now - start) * (day / days) + swing(day) + 10 * member.sex),
      // One sample types what a scale without Bluetooth shows.
      isFromScale: member.vipType !== 1,
    }));
});

export const ownWeighIn = (member: Member, id: string) =>
  weighIns(member).find((weighIn) => weighIn.id === id);

/** Where a member comes from and wants to go. */
export const weightGoals = each((member: Member) => {
  const isSample = courseDays(member) > 0;
  return {
    /** kg; the first weigh-in until the member says otherwise. 0 is none, as for the target. */
    original: weighIns(member)[0]?.weight ?? 0,
    target: isSample ? courses[member.vipType].target + 10 * member.sex : 0,
    isOriginalConfirmed: isSample && member.vipType !== 2,
    /** The service was paused, and begins anew from a weight of its own. */
    isRecovering: member.vipType === 3,
    /** The last target that was reached, and by which weigh-in. */
    reached: { target: 0, weighInId: "" },
  };
});

/** The last one of a day counts for it. */
export const weightOn = (member: Member, day: Dayjs) =>
  weighIns(member).findLast(({ at }) => at.isSame(day, "day"))?.weight;

/** Since the start, kg. */
export function weightChange(member: Member): number {
  const now = weighIns(member).at(-1)?.weight;
  const { original } = weightGoals(member);
  return now && original ? oneDecimal(now - original) : 0;
}

/** Refuses what no scale shows. */
export function weightFrom(value: unknown, refusal = "体重数据异常，请重新上称"): number {
  const weight = Number(value);
  if (!(weight >= 20 && weight <= 300)) throw refuse(refusal);
  return weight;
}

export const isToday = (record: { at: Dayjs }) => record.at.isSame(dayjs(), "day");

const hasWeighedIn = (member: Member, day: Dayjs) =>
  weighIns(member).some(({ at }) => at.isSame(day, "day"));

/** Days in a row up to today, or up to yesterday while today's weigh-in is still to come. */
function streakOf(member: Member): number {
  let day = dayjs();
  if (!hasWeighedIn(member, day)) day = day.subtract(1, "day");
  let streak = 0;
  while (hasWeighedIn(member, day)) {
    streak += 1;
    day = day.subtract(1, "day");
  }
  return streak;
}

/** The current week, Monday to Sunday. */
function weekOf(member: Member): SignInDay[] {
  const today = dayjs();
  const monday = today.subtract((today.day() + 6) % 7, "day");
  return ["周一", "周二", "周三", "周四", "周五", "周六", "周日"].map((week, index) => {
    const day = monday.add(index, "day");
    const isMissed = day.isBefore(today, "day") && !day.isBefore(member.createdAt, "day");
    return {
      date: day.format("YYYY-MM-DD"),
      dateStr: day.format("MM/DD"),
      week,
      isToday: day.isSame(today, "day"),
      signStatus: hasWeighedIn(member, day) ? 1 : isMissed ? 2 : 3,
    };
  });
}

const streak = (member: Member): WeighInStreak => ({
  weightContClockInCount: streakOf(member),
  signInList: weekOf(member),
});

/** In service the coach alone sets the target: she does where there is none yet. */
function setsAim(member: Member, weight: number): boolean {
  const goals = weightGoals(member);
  const best = bestWeight(member.height);
  if (goals.target || !best || best >= weight) return false;
  goals.target = best;
  return true;
}

export const handlers = [
  on($baseUrl.upperScale).forMember(({ member, data }) => {
    const weight = weightFrom(data.bodyWeight);
    const isFirstToday = !hasWeighedIn(member, dayjs());
    const isFromScale = data.tippedType === 1;
    if (weighIns(member).length === 0) rewardFirstWeighIn(member);
    weighIns(member).push({ id: randomUUID(), at: dayjs(), weight, isFromScale });
    weightGoals(member).original ||= weight;
    if (!isFirstToday) return null;
    if (member.vipType === 4) {
      const plan = setsAim(member, weight)
        ? `目标先定在${weightGoals(member).target}kg，一步一步来。`
        : "早餐记得拍给我看看。";
      dietitianWrites(member, `今天${weight}kg，收到！${plan}`);
    }
    return earnCoins(member, 5, "上称打卡");
  }),

  on($baseUrl.getWeightClockInSign).forMember(({ member }) => streak(member)),

  on($baseUrl.getWeightClockInSignMore).forMember(({ member }) => {
    const streaks = members().map(streakOf);
    const own = streakOf(member);
    return {
      ...streak(member),
      weightClockInAllCount: weighIns(member).length,
      exceedUser: Math.round(
        (100 * streaks.filter((other) => other < own).length) / streaks.length,
      ),
      userRanking: 1 + streaks.filter((other) => other > own).length,
    };
  }),
];
