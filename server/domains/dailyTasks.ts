/*
 * Lists the day's tasks and gives out what completing them earns. Each task's status is worked out
 * afresh from the records of other domains, and the counts, gift boxes and chests follow from that
 * list. Only what has been opened today is stored here. A claim recomputes the same state the page
 * was shown, so a box opens only if it is open at that moment.
 */
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { DailyClockInTask } from "@/types/dailyTask";
import { on } from "../api";
import { dayText } from "../history";
import { each } from "../records";
import { refuse } from "../refusal";
import { movementsOn } from "./bowels";
import { hasPassed, todaysChallenge } from "./challenges";
import { earnCoins } from "./coins";
import { daysSinceGirths } from "./girths";
import { mealProgress } from "./meals/progress";
import type { Member } from "./members";
import { drunkOn, waterTarget } from "./water";
import { isToday, weighIns } from "./weight";
import { hasSummedUpYesterday } from "./yesterday";

const TO_DO = 0;
const DONE = 3;
/**
 * Neither shown as due nor counted: these tasks drop out of the totals below.
 */
const HIDDEN = -9;

/**
 * A boolean stands for done or to do; a number is passed on as it is, which is how a task gets
 * hidden. The reward text hangs on the exact name of the weighing task, so renaming that one means
 * changing it here too.
 */
const task = (
  [icon, name, describe]: [icon: string, name: string, describe: string],
  linkUrl: string,
  status: number | boolean,
): DailyClockInTask => ({
  icon: `${icon}.png`,
  name,
  describe,
  reward: name === "上称打卡" ? "奖励5营养币，礼包进度+1" : "礼包进度+1",
  status: typeof status === "number" ? status : status ? DONE : TO_DO,
  linkUrl,
});

function tasksOf(member: Member): DailyClockInTask[] {
  const today = dayjs();
  const { menuInfo, tomorrowPlan } = mealProgress(member);
  // On day 0 the girth task is done, from day 1 to 6 it is hidden, and from day 7 it is to do
  // again.
  const sinceGirths = daysSinceGirths(member);
  // The whole challenge travels in the link, so its JSON has to be escaped to survive as one query
  // value.
  const challenge = encodeURIComponent(JSON.stringify(todaysChallenge));
  return [
    task(
      ["balance", "上称打卡", "每天早晨空腹称一次"],
      "/pages/home/weight-clock/weight-clock",
      weighIns(member).some(isToday),
    ),
    task(
      ["lunch-logo", "三餐打卡", "吃之前拍一张"],
      "/pages/plan/new-diet-plan/new-diet-plan",
      Object.values(menuInfo).every(Boolean),
    ),
    task(
      ["drink", "喝水打卡", `喝够${waterTarget(member)}ml`],
      "/pages/plan/drink-plan/drink-plan",
      drunkOn(member, today) >= waterTarget(member),
    ),
    task(
      ["yesterday-summary", "昨日总结", "用一分钟回顾昨天"],
      "/pages/plan/yesterday-summary/yesterday-summary",
      hasSummedUpYesterday(member),
    ),
    task(
      ["stool-3", "排便记录", "关注肠胃健康"],
      "/pages/plan/bowel-record/bowel-record",
      movementsOn(member, today).length > 0,
    ),
    task(
      ["tomorrow-plan", "明日计划", "提前想好明天吃什么"],
      "/pages/plan/tomorrow-plan/tomorrow-plan",
      tomorrowPlan.isTodayClockIn,
    ),
    task(
      ["girth", "体围记录", "每周量一次"],
      "/pages/plan/five-circumference/five-circumference",
      sinceGirths > 0 && sinceGirths < 7 ? HIDDEN : sinceGirths === 0,
    ),
    task(
      ["challenge", todaysChallenge.name, "看视频，交作业"],
      `/pages/plan/challenge-clock-In/challenge-clock-In?chanllenge=${challenge}`,
      hasPassed(member, todaysChallenge.id),
    ),
  ];
}

/** What a day gives away once. */
const boxes = each(() => ({ day: "", gifts: new Set<number>(), chests: new Set<number>() }));

/**
 * Empties the boxes on the first call of a new day, so no timer is needed. The record is changed
 * in place, and callers add to the sets they get from here; a copy would lose their claims.
 */
function boxesOfToday(member: Member) {
  const own = boxes(member);
  const today = dayText(dayjs());
  if (own.day !== today) Object.assign(own, { day: today, gifts: new Set(), chests: new Set() });
  return own;
}

const giftCoins = [6, 15, 24];
/**
 * Opening hours, the end excluded: the first chest opens from 11:00 to 12:59.
 */
const chestHours = [
  [11, 13],
  [17, 20],
] as const;

/**
 * Hidden tasks are left out first, so the last gift needs seven tasks while the girth task is
 * hidden and eight otherwise. Three done of seven show as 43 percent. For both kinds of box, 2
 * means opened, 1 open now and 0 not yet; opened wins over the other two.
 */
function treasureOf(member: Member) {
  const tasks = tasksOf(member).filter(({ status }) => status !== HIDDEN);
  const completeCount = tasks.filter(({ status }) => status === DONE).length;
  const { gifts, chests } = boxesOfToday(member);
  const hour = dayjs().hour();
  return {
    completeCount,
    taskCount: tasks.length,
    taskCompletePercentage: Math.round((100 * completeCount) / tasks.length),
    taskList: [2, 5, tasks.length].map((needed, place) => ({
      boxNum: place + 1,
      boxStatus: gifts.has(place + 1) ? 2 : completeCount >= needed ? 1 : 0,
    })),
    boxList: chestHours.map(([from, to], place) => ({
      boxNum: place + 1,
      boxStatus: chests.has(place + 1) ? 2 : hour >= from && hour < to ? 1 : 0,
    })),
    canGetVIPBox: member.vipType === 4,
  };
}

export const handlers = [
  on($baseUrl.showAllClockIn).forMember(({ member }) => tasksOf(member)),
  on($baseUrl.showAllTaskCompletion).forMember(({ member }) => treasureOf(member)),

  on($baseUrl.pointReceiveAward).forMember(({ member, data }) => {
    const gift = treasureOf(member).taskList.find(({ boxNum }) => boxNum === Number(data.typeId));
    // An unknown number finds no gift and is refused like one that isn't earned yet.
    if (gift?.boxStatus !== 1) throw refuse(gift?.boxStatus === 2 ? "已经领取过啦" : "还不能领取");
    // Noting the claim is what turns the status to 2 and stops a second payout. The coins are
    // looked up by number less one, so gift 1 pays 6.
    boxesOfToday(member).gifts.add(gift.boxNum);
    earnCoins(member, giftCoins[gift.boxNum - 1] ?? 0, "完成每日任务");
  }),

  on($baseUrl.getBox).forMember(({ member, data }) => {
    const { boxList, canGetVIPBox } = treasureOf(member);
    const chest = boxList.find(({ boxNum }) => boxNum === Number(data.typeId));
    // Membership comes before the hours, so others are told about that first, even at opening
    // time.
    if (!canGetVIPBox) throw refuse("对不起，会员专属，请先成为会员");
    if (chest?.boxStatus !== 1) {
      throw refuse(chest?.boxStatus === 2 ? "这个宝箱今天已经开过啦" : "还没到开箱时间");
    }
    boxesOfToday(member).chests.add(chest.boxNum);
    // The second chest holds no coins, but still counts as opened for today.
    if (chest.boxNum === 2) return { type: "thank" as const, pointCount: 0 };
    // Between 5 and 10 coins, set by the day of the month: the 17th gives 5 + 5 = 10, the 18th
    // gives 5.
    const pointCount = 5 + (dayjs().date() % 6);
    earnCoins(member, pointCount, "打开宝箱");
    return { type: "point" as const, pointCount };
  }),
];
