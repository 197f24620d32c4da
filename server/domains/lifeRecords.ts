/*
 * Builds three histories of a member, her weights, her meals and her plans for the next day, out
 * of records kept by other domains. Each list goes to historyPage together with a function that
 * reads its date. The diet days also use the weight records, matched by date, to show how the
 * weight moved on the day of the meals.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { DietDay, TomorrowRecord, WeightRecord } from "@/types/lifeRecord";
import type { MealCode, TomorrowPlan } from "@/types/tomorrowPlan";
import { on } from "../api";
import { dayText, historyPage, timeText } from "../history";
import { unreadComments } from "./meals/comments";
import { findDay } from "./meals/days";
import { plansOf } from "./meals/tomorrow";
import type { Member } from "./members";
import { compositionOf } from "./weight/composition";
import { weighIns } from "./weight";

/** None where one of the two is unknown. */
const difference = (later?: number, earlier?: number) =>
  later === undefined || earlier === undefined ? 0 : Number((later - earlier).toFixed(2));

/**
 * Each entry is compared with the one before it in the list, so the differences are right only
 * while weighIns runs from old to new.
 */
function weightRecords(member: Member): WeightRecord[] {
  const all = weighIns(member);
  // Without weigh-ins this is Infinity, which is harmless as no row is made. Equal lowest weights
  // are all marked.
  const lowest = Math.min(...all.map(({ weight }) => weight));
  const fatRates = all.map((weighIn) => compositionOf(member, weighIn)?.fatRate);
  // The first entry has nothing before it and gets 0; 70.2 followed by 69.85 gives -0.35.
  return all.map(({ id, at, weight }, place) => ({
    id,
    createTime: timeText(at),
    bodyWeight: weight,
    diffWeight: difference(weight, all[place - 1]?.weight),
    diffBFR: difference(fatRates[place], fatRates[place - 1]),
    historyLowWeight: weight === lowest,
  }));
}

function dietDays(member: Member): DietDay[] {
  // Keyed by the date part of createTime; of several weigh-ins on one date the last in the list
  // stays.
  const weights = new Map(
    weightRecords(member).map((record) => [record.createTime.slice(0, 10), record]),
  );
  const days: DietDay[] = [];
  // Runs up to and including today. Adding a day gives a new dayjs object, so createdAt itself
  // doesn't move.
  for (let day = member.createdAt; !day.isAfter(new Date(), "day"); day = day.add(1, "day")) {
    const date = dayText(day);
    const plan = findDay(member, date);
    const meals = plan?.itemsV2 ?? [];
    const extras = plan?.eatMoreList ?? [];
    // A day counts once a meal was clocked in or an extra was eaten. The test on meals also holds
    // for an empty list, so the extras decide there.
    if (!plan || (extras.length === 0 && meals.every(({ clockInStatus }) => !clockInStatus))) {
      continue;
    }
    // The weight difference is doubled here: -0.35 in the weight record becomes -0.7. A day
    // without a weigh-in gets 0 for both differences.
    days.push({
      id: plan.id,
      date: `${date} 00:00:00`,
      items: meals.map(
        ({ scoreStatus, scoreMsg, clockInStatus, clockInDesc, clockInPathList }) => ({
          ...{ scoreStatus, clockInStatus, clockInDesc, clockInPathList },
          scorePoints: Number(scoreMsg ?? 0),
        }),
      ),
      eatMoreList: extras.map(({ eatMoreContent, mediaList }) => ({
        eatMoreContent,
        mediaList: mediaList ?? [],
      })),
      diffWeight: 2 * (weights.get(date)?.diffWeight ?? 0),
      diffBFR: weights.get(date)?.diffBFR ?? 0,
      unread: unreadComments(plan),
    });
  }
  return days;
}

/**
 * The stored number is the place in the list, so the order must stay; 2 also serves for a missing
 * answer. The same goes for the ways below.
 */
const places = ["在家里吃", "在外面吃", "不确定"];
const ways = ["简餐", "围餐", "不确定"];

function tomorrowRecord({ id, dateStr, itemList }: TomorrowPlan): TomorrowRecord {
  const meal = (code: MealCode) => {
    const item = itemList.find((one) => one.code === code);
    // A meal missing from the plan still gives four texts. The food is told only where the member
    // said she knows it.
    return [
      places[item?.whereEat ?? 2] ?? "",
      ways[item?.dingWay ?? 2] ?? "",
      item?.isKnow ? (item.desc ?? "") : "",
      item?.predictDiningTime ?? "",
    ] as const;
  };
  const [breakfastWhere, breakfastWay, breakfastFood, breakfastTime] = meal("breakfast");
  const [lunchWhere, lunchWay, lunchFood, lunchTime] = meal("lunch");
  // The plan's code is "supper", while the record calls the same meal dinner.
  const [dinnerWhere, dinnerWay, dinnerFood, dinnerTime] = meal("supper");
  // The time of day is fixed; only the date comes from the plan.
  return {
    id,
    createTime: `${dateStr} 21:00:00`,
    ...{ breakfastWhere, breakfastWay, breakfastFood, breakfastTime },
    ...{ lunchWhere, lunchWay, lunchFood, lunchTime },
    ...{ dinnerWhere, dinnerWay, dinnerFood, dinnerTime },
  };
}

export const handlers = [
  on($baseUrl.getWeightRecord).forMember(({ member, data }) =>
    historyPage(weightRecords(member), ({ createTime }) => createTime, data),
  ),

  on($baseUrl.getDietRecord).forMember(({ member, data }) =>
    historyPage(dietDays(member), ({ date }) => date, data),
  ),

  on($baseUrl.getTomorrowRecord).forMember(({ member, data }) =>
    historyPage(plansOf(member).map(tomorrowRecord), ({ createTime }) => createTime, data),
  ),
];
