/*
 * Puts together a member's weekly and monthly reports from the records kept elsewhere. The list
 * handler gives only titles, while opening one report by its id computes every section afresh for
 * the days of its period. Sections with nothing recorded become null or are left out, so a reader
 * must expect gaps. Mood and sleep are the exception to the period: they cover four weeks up to
 * its last day, even in a weekly report.
 */
import type { Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { LevelItem, ReportLog, ReportLogSummary } from "@/types/reportLog";
import { on } from "../api";
import { dayText } from "../history";
import { movementsOn } from "./bowels";
import { groupsOf } from "./chat/seeds";
import { dietitianOf } from "./dietitians";
import type { Member } from "./members";
import { changeIn, mealsOn, measures, summariesOf } from "./periodFigures";
import { periodsOf, periodWith, type ReportPeriod } from "./reportPeriods";
import { levelName, levels } from "./study/levels";
import { passedLevels } from "./study/progress";
import { drunkOn } from "./water";
import { weightGoals, weightOn } from "./weight";

const labelsOf = (days: Dayjs[]) => days.map((day) => day.format("M/D"));

function weightReport(member: Member, period: ReportPeriod): ReportLog["weightReport"] {
  const found = changeIn(period, measures.weight(member));
  if (!found) return null;
  const { to: weight, change, isSingle } = found;
  // The percentage is the part of the planned loss that is done: from 70 to a target of 60, a
  // weight of 66 gives 100 * 4 / 10 = 40. A weight above the original counts as 0, and `|| 1`
  // avoids a division by zero when original and target are equal.
  const { original, target } = weightGoals(member);
  return {
    weight,
    diffWeight: isSingle ? null : change,
    loseFatPercent: Math.max(0, Math.round((100 * (original - weight)) / (original - target || 1))),
    originalWeight: original,
    targetWeight: target,
    xdata: labelsOf(period.days),
    ydata: period.days.map((day) => weightOn(member, day) ?? null),
  };
}

function menuReport(member: Member, { days }: ReportPeriod): ReportLog["menuReport"] {
  // Meals are kept by day as well as flat, since `eatenAt` finds breakfast, lunch and supper by
  // their places 0, 1 and 2 within a day.
  const byDay = days.map((day) => mealsOn(member, day));
  const meals = byDay.flat();
  const eaten = meals.filter(({ isEaten }) => isEaten);
  // The null also decides the coach's closing words in `report`.
  if (eaten.length === 0) return null;
  const eatenAt = (place: number) => byDay.filter((ofDay) => ofDay[place]?.isEaten).length;
  // `from` is included and `below` is not, so a meal of 80 points is "良好" and one of 100 only
  // "满分". Meals not eaten are what is left of three a day: in a week with 15 eaten, 21 - 15 = 6.
  const scored = (from: number, below = Infinity) =>
    eaten.filter(({ points }) => points >= from && points < below).length;
  // The days run from the oldest on, so this is the latest meal with full points. Without one, the
  // id and the picture stay undefined.
  const best = eaten.findLast(({ points }) => points >= 100);
  return {
    breakfastClockNum: eatenAt(0),
    lunchClockNum: eatenAt(1),
    supperClockNum: eatenAt(2),
    menuLevelItems: [
      { levelName: "满分", value: scored(100) },
      { levelName: "良好", value: scored(80, 100) },
      { levelName: "一般", value: scored(1, 80) },
      { levelName: "未打卡", value: 3 * days.length - eaten.length },
    ],
    bestMealId: best?.id,
    bestMealShowImagePath: best?.picture,
    dietitianReplyNum: scored(1),
  };
}

/**
 * The name shown, and the key under which `measures` has the figures.
 */
const girthNames = [
  ["腰围", "waist"],
  ["臀围", "hips"],
  ["大腿围", "thigh"],
  ["手臂围", "arm"],
] as const;

function girthReport(member: Member, period: ReportPeriod): ReportLog["girthReport"] {
  // A girth without a change to tell is dropped instead of shown as 0; the whole section is null
  // when none is left.
  const changes = girthNames.flatMap(([name, measure]) => {
    const found = changeIn(period, measures[measure](member));
    return found ? [{ name, diffValue: found.change }] : [];
  });
  return changes.length > 0 ? changes : null;
}

/** How many days were good, middling, bad and untold; nothing when all are untold. */
function levelItems(marks: number[]): LevelItem[] {
  // Without this, a month with no entries would show as 28 untold days instead of an empty list.
  if (marks.length === 0) return [];
  const value = (mark: number) => marks.filter((one) => one === mark).length;
  return [
    { levelName: "愉快", value: value(3) },
    { levelName: "一般", value: value(2) },
    { levelName: "糟糕", value: value(1) },
    { levelName: "未打卡", value: MONTH - marks.length },
  ];
}

const MONTH = 28;

/** The four weeks up to a report's end, beside those before. */
function feelings(member: Member, { last }: ReportPeriod): Partial<ReportLog> {
  // The end day itself is included. For a period that ends on 30 June, `now` covers 3 to 30 June
  // and `before` covers 6 May to 2 June.
  const toldUpTo = (end: Dayjs) =>
    summariesOf(
      member,
      Array.from({ length: MONTH }, (_, ago) => end.subtract(ago, "day")),
    );
  const [before, now] = [toldUpTo(last.subtract(MONTH, "day")), toldUpTo(last)];
  // Spread into the report, an empty object adds neither section. If only the earlier weeks are
  // empty, both sections appear, with an empty list for that time.
  if (now.length === 0) return {};
  // 1 is the worst mark here, the one that `levelItems` counts as "糟糕".
  const sad = now.filter(({ emotionFraction }) => emotionFraction === 1).length;
  const sleepless = now.filter(({ sleepQuality }) => sleepQuality === 1).length;
  return {
    emotionReport: {
      lastEmotionLevelItems: levelItems(before.map(({ emotionFraction }) => emotionFraction)),
      nowEmotionLevelItems: levelItems(now.map(({ emotionFraction }) => emotionFraction)),
      prompt: sad
        ? `有${sad}天心情糟糕。难受的时候先出去走走，再决定吃不吃。`
        : "心情不错，继续保持，情绪稳定的人更不容易暴食。",
    },
    sleepReport: {
      lastSleepLevelItems: levelItems(before.map(({ sleepQuality }) => sleepQuality)),
      nowSleepLevelItems: levelItems(now.map(({ sleepQuality }) => sleepQuality)),
      prompt: sleepless ? `有${sleepless}天失眠，试试十一点前放下手机。` : "睡得不错，继续保持。",
    },
  };
}

function report(member: Member, period: ReportPeriod): ReportLog {
  const { days, first, last, serviceDay } = period;
  // One figure for each day, in the order of `days`, so that they line up with the labels. If all
  // are 0, the drink section is null.
  const drunk = days.map((day) => drunkOn(member, day));
  const movements = days.map((day) => movementsOn(member, day));
  // All levels passed up to the last day, earlier periods included: this is the running total. The
  // course names below are narrowed to those passed within the period.
  const studied = passedLevels(member).filter(({ at }) => !at.isAfter(last, "day"));
  const menu = menuReport(member, period);
  const coach = dietitianOf(member);
  // Only the first group's log counts. Times are compared as text, which holds as long as
  // `createTime` and `dayText` both begin with the date in the same sortable form. The upper bound
  // is the day after the last, left out itself, so messages from any hour of the last day are
  // counted.
  const messages = groupsOf(member)
    .slice(0, 1)
    .flatMap(({ log }) => log)
    .filter(
      ({ createTime }) => createTime >= dayText(first) && createTime < dayText(last.add(1, "day")),
    );
  return {
    ...titleOf(period),
    reportType: typeOf(period),
    userImagePath: member.imagePath,
    chatRecordNum: messages.length,
    weightReport: weightReport(member, period),
    menuReport: menu,
    drinkReport: drunk.some(Boolean) ? { xdata: labelsOf(days), ydata: drunk } : null,
    girthReport: girthReport(member, period),
    studyReport: {
      courseNameList: studied
        .filter(({ at }) => !at.isBefore(first, "day"))
        .map(({ level }) => levelName(level)),
      studyCourseNum: studied.length,
      totalCourseNum: levels().length,
    },
    ...feelings(member, period),
    defecateReport: movements.some(({ length }) => length > 0)
      ? {
          ydata: movements.map(({ length }) => length),
          defecateItems: movements.map((ofDay, place) => ({
            date: labelsOf(days)[place] ?? "",
            imagePathItems: ofDay.map(({ type }) => type.imagePath),
          })),
        }
      : null,
    conclusionReport: coach && {
      dietitianImagePath: coach.imagePath,
      dietitianName: coach.name,
      serviceDay,
      activeChatNum: messages.filter(({ isOneself }) => isOneself).length,
      prompt: menu
        ? "接下来把晚餐的主食换成一半粗粮，水再多喝一杯。"
        : "这段时间没有看到你的三餐。吃之前先拍一张，我才能帮你看。",
    },
  };
}

const typeOf = ({ type }: ReportPeriod) => (type === 1 ? "WeeklyReport" : "MonthlyReport");

/**
 * The list and the opened report share these fields, so a report keeps the same name and dates in
 * both.
 */
const titleOf = ({ id, type, first, last }: ReportPeriod): ReportLogSummary => ({
  id,
  reportName: first.format(type === 1 ? "M月D日当周减脂报告" : "M月D日起的月减脂报告"),
  setCreateDate: dayText(first),
  endCreateDate: dayText(last),
});

/**
 * Any `reportType` other than "WeeklyReport" lists the monthly ones. An id that is not among the
 * member's periods is refused by `periodWith`.
 */
export const handlers = [
  on($baseUrl.selectReportLogList).forMember(({ member, data }) =>
    periodsOf(member, data.reportType === "WeeklyReport" ? 1 : 2).map(titleOf),
  ),

  on($baseUrl.getReportLogById).forMember(({ member, data }) =>
    report(member, periodWith(member, data.id)),
  ),
];
