/*
 * Keeps what members tell of the previous day, and hands it out again as a form to fill in or as a
 * history. A summary is dated on the day of the check-in, so its subject is the day before `at`;
 * mixing up the two shifts weights, water and movements by a day. A check-in writes to three
 * places, the summaries here and the records of water and of movements, and `recordOf` joins them
 * again. Loading the form fixes the day that a later check-in counts for.
 */
import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { YesterdayRecord } from "@/types/lifeRecord";
import type { Quality, Sport, YesterdayFeel, YesterdayFeelRecord } from "@/types/yesterdayFeel";
import { on } from "../api";
import { createFormDay } from "../formDay";
import { historyPage, recordedDays, timeText } from "../history";
import { each } from "../records";
import { refuse } from "../refusal";
import { bowelTypes, correctMovements, movementsOn, noMovement } from "./bowels";
import type { Member } from "./members";
import { dayOf } from "./service";
import { correctWater, drunkOn, waterTarget } from "./water";
import { weighIns, weightGoals, weightOn } from "./weight";

/** Water and movements of a day stand in its own records. */
interface Summary extends Omit<YesterdayFeelRecord, "defecateList" | "drinkTotalAmount"> {
  /**
   * Survives a repeated check-in on the same day, which replaces the rest.
   */
  id: string;
  /** On the day after the one that it sums up. */
  at: Dayjs;
  /**
   * Worked out when the summary is stored, not when it is read.
   */
  fatReductionDay: number;
}

/**
 * The position in the list gives the picture: 行走 is number 0 and 球类 is number 7, so a new sport
 * belongs at the end.
 */
const sports: Sport[] = ["行走", "跑步", "跳操", "瑜伽", "游泳", "骑行", "力量训练", "球类"].map(
  (name, index) => ({ name, imagePath: `/up/zemtool/Image/exercise-kind-${index}.png` }),
);

const notes = ["晚上没忍住吃了两块饼干，今天补回来", "", "走了一万步，心情很好", "水喝够了，继续"];

/** The oldest first, one a day. */
const summaries = each((member: Member): Summary[] =>
  recordedDays(member).map((day, index) => ({
    id: randomUUID(),
    at: day.hour(8).minute(5 + (index % 40)),
    fatReductionDay: dayOf(member, day),
    emotionFraction: 1 + (index % 3),
    experience: notes[index % notes.length] ?? "",
    sleepDate: index % 4 === 0 ? "00:20" : "22:40",
    wakeDate: "06:50",
    sleepQuality: 1 + ((index + 1) % 3),
    sportList: index % 5 === 0 ? [] : [sports[index % 4]?.name ?? ""],
    sportTime: (index % 5) * 15,
  })),
);

const form = createFormDay();

/**
 * Compares calendar days, whatever the hour. A check-in looks here before it stores, which keeps
 * it to one summary a day.
 */
const summaryOn = (member: Member, day: Dayjs) =>
  summaries(member).find(({ at }) => at.isSame(day, "day"));
/** What the member has told of a day. */
export const summaryOf = (member: Member, day: Dayjs) => summaryOn(member, day.add(1, "day"));
export const hasSummedUpYesterday = (member: Member) => summaryOn(member, dayjs()) !== undefined;

/**
 * Fractions count from 1, so 1 is 糟糕 and 3 is 愉快.
 */
const moods = ["糟糕", "一般", "愉快"];
const isQuality = (value: number): value is Quality => [1, 2, 3].includes(value);
/**
 * Takes away what floating point leaves behind: 70 - 68.6 gives 1.4000000000000057, which becomes
 * 1.4.
 */
const oneDecimal = (value: number) => Math.round(value * 10) / 10;

/** Figures that there are none of are 0. */
function recordOf(member: Member, summary: Summary): YesterdayRecord {
  const { id, at, fatReductionDay, sleepDate, wakeDate, sportTime, experience } = summary;
  const day = at.subtract(1, "day");
  const { original } = weightGoals(member);
  // The latest weigh-in up to the day of the check-in, so old records don't change with later
  // weights. `findLast` relies on the weigh-ins standing oldest first.
  const latest = weighIns(member).findLast((weighIn) => !weighIn.at.isAfter(at, "day"))?.weight;
  // The two differences have opposite signs: `totalDiffWeight` is positive for a loss since the
  // start, `diffWeight` for a gain since the day before.
  const weight = weightOn(member, at);
  const before = weightOn(member, day);
  return {
    id,
    date: timeText(at),
    fatReductionDay,
    originalWeight: original,
    totalDiffWeight: latest && original ? oneDecimal(original - latest) : 0,
    weight: weight ?? 0,
    diffWeight: weight && before ? oneDecimal(weight - before) : 0,
    drinkTotalAmount: drunkOn(member, day),
    sleepQuality: isQuality(summary.sleepQuality) ? summary.sleepQuality : 3,
    defecateCount: movementsOn(member, day).length,
    sleepDate,
    wakeDate,
    emotionFractionStr: moods[summary.emotionFraction - 1] ?? "",
    sportTime,
    sportDesc: summary.sportList.join("、"),
    experience,
  };
}

function knownOfYesterday(member: Member): YesterdayFeel {
  const yesterday = dayjs().subtract(1, "day");
  const summary = summaryOn(member, dayjs());
  // `id` comes after the spread, so the movement's own id wins over one that its type may bring.
  const movements = movementsOn(member, yesterday).map(({ id, type }) => ({ ...type, id }));
  const common = {
    defecateType: [...bowelTypes, noMovement],
    drinkTargetAmount: waterTarget(member),
    drinkTotalAmount: drunkOn(member, yesterday),
  };
  // Before the check-in, movements already recorded are shown as they are, and the fields that
  // only a summary holds are left out.
  if (!summary) return { ...common, defecateLog: movements, motion: sports };
  const { sportTime, sleepQuality, sleepDate, wakeDate, emotionFraction } = summary;
  // A check-in must name a choice of movement, so an empty list after one is shown as
  // `noMovement`. `map` makes a new array before `sort`, which leaves the shared `sports` in their
  // order.
  return {
    ...common,
    defecateLog: (movements.length > 0 ? movements : [noMovement]).map((movement) => ({
      ...movement,
      canDelete: true,
    })),
    // The first one counts as chosen anyway.
    motion: sports
      .map((sport) => ({ ...sport, isChoose: summary.sportList.includes(sport.name) }))
      .sort((one, other) => Number(other.isChoose) - Number(one.isChoose)),
    ...{ sportTime, sleepQuality, sleepDate, wakeDate, emotionFraction },
  };
}

export const handlers = [
  on($baseUrl.findYesterdayFeel).forMember(({ member }) => {
    // Must happen on this request: without it the check-in would count for the day on which it is
    // sent.
    form.load(member);
    return knownOfYesterday(member);
  }),

  on($baseUrl.yesterdayClockIn).forMember(({ member, data }) => {
    // Water and movements are split off, because `felt` goes into the summary as it is. All checks
    // come before the first write, so a refused form changes nothing.
    const { defecateList, drinkTotalAmount, ...felt } = data;
    if (defecateList.length === 0) throw refuse("请选择昨日排便情况");
    // Written as a negation to catch NaN and undefined too, which `drinkTotalAmount < 0` would let
    // through.
    if (!(drinkTotalAmount >= 0)) throw refuse("喝水量不正确");
    if (!isQuality(data.sleepQuality)) throw refuse("请选择昨日睡眠质量");
    if (!isQuality(data.emotionFraction)) throw refuse("请选择昨日情绪");
    // A form loaded at 23:58 on the 10th and sent at 00:03 on the 11th counts for the 10th and
    // sums up the 9th.
    const at = form.of(member);
    const earlier = summaryOn(member, at);
    // The app doesn't show the earlier note, so an empty one doesn't delete it.
    const experience = data.experience || earlier?.experience || "";
    const own = summaries(member);
    // A repeated check-in takes the place of the earlier one. A new one goes to the end, which
    // keeps the oldest first, as `historyPage` expects before it reverses the rows.
    const place = earlier ? own.indexOf(earlier) : own.length;
    const fatReductionDay = dayOf(member, at);
    own[place] = { ...felt, experience, id: earlier?.id ?? randomUUID(), at, fatReductionDay };
    const day = at.subtract(1, "day");
    correctWater(member, day, Math.round(drinkTotalAmount));
    correctMovements(member, day, defecateList);
  }),

  on($baseUrl.getYesterdayRecord).forMember(({ member, data }) =>
    historyPage(
      summaries(member).map((summary) => recordOf(member, summary)),
      ({ date }) => date,
      data,
    ),
  ),
];
