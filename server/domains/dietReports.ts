/*
 * Builds the weekly, monthly and graduation reports out of what a member recorded. A handler finds
 * the period by its id, and the functions here count and compare the weights, meals, water and
 * daily summaries of its days at the time of the request. Figures without records become null or
 * are left out, so that they don't pass for zero. Of all this only the time of first reading is
 * written back, onto the period itself.
 */
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type {
  DietReport,
  DietReportSummary,
  DietReportType,
  TeacherReply,
  WeekTable,
  WeightLossGraph,
} from "@/types/dietReport";
import { on } from "../api";
import { dayText, timeText } from "../history";
import { pageOf } from "../lists";
import { refuse } from "../refusal";
import { dietitianOf } from "./dietitians";
import type { Member } from "./members";
import { changeIn, measures, mealsOn, summariesOf } from "./periodFigures";
import { daysOfWeek, periodsOf, periodWith, type ReportPeriod } from "./reportPeriods";
import { drunkOn, waterTarget } from "./water";
import { weightOn } from "./weight";

/**
 * Keyed by report type, so a new type won't compile without a title. Graduation comes once and
 * needs no number.
 */
const titles: Record<DietReportType, (number: number) => string> = {
  1: (number) => `第${number}周减脂报告`,
  2: (number) => `第${number}月减脂报告`,
  3: () => "减脂毕业报告",
};

const titleOf = ({ type, number, first, last }: ReportPeriod) => ({
  weekNumber: titles[type](number),
  periodTime: `${dayText(first)} 至 ${dayText(last)}`,
});

function summary(member: Member, period: ReportPeriod): DietReportSummary {
  // No figure gives null, while a change of exactly 0 stays 0.
  const change = (measure: keyof typeof measures) =>
    changeIn(period, measures[measure](member))?.change ?? null;
  return {
    id: period.id,
    ...titleOf(period),
    weightContrast: change("weight"),
    bfrContrast: change("fatRate"),
    waistCircumference: change("waist"),
    diffAbdomen: null, // nobody is asked for it
    hipCircumference: change("hips"),
    thighCircumference: change("thigh"),
    armCircumference: change("arm"),
  };
}

const labels: [name: string, measure: keyof typeof measures][] = [
  ["体重(kg)", "weight"],
  ["体脂率(%)", "fatRate"],
  ["腰围(cm)", "waist"],
  ["臀围(cm)", "hips"],
  ["大腿围(cm)", "thigh"],
  ["手臂围(cm)", "arm"],
];

const count = <Item>(items: Item[], is: (item: Item) => boolean) => items.filter(is).length;

/**
 * The coach's message, then the member's answer an hour later if the period has one. The text is
 * put together from the counts on each request, but dated by the period, so reading it later
 * doesn't move it.
 */
function repliesTo(
  member: Member,
  period: ReportPeriod,
  weighIns: number,
  meals: number,
): TeacherReply[] {
  const teacher = dietitianOf(member);
  const { days, writtenAt, answer } = period;
  // Nobody writes where there is no coach, or where neither a weight nor a meal was recorded.
  if (!teacher || weighIns + meals === 0) return [];
  // Two and a half meals a day are asked for: over 7 days that is 17.5, so 18 meals earn the
  // praise.
  const advice =
    meals >= 2.5 * days.length
      ? "三餐记录得很完整。晚餐的主食可以换成一半粗粮。"
      : "有几餐没有打卡，吃之前先拍一张，我才能帮你看。";
  const own = { userId: member.id, imagePath: member.imagePath, userName: member.nickName };
  return [
    {
      ...{ userId: teacher.id, imagePath: teacher.imagePath, userName: teacher.name },
      content: `这段时间上称${weighIns}天，三餐打卡${meals}次。${advice}`,
      createTime: timeText(writtenAt),
    },
    ...(answer
      ? [{ ...own, content: answer, createTime: timeText(writtenAt.add(1, "hour")) }]
      : []),
  ];
}

/**
 * Minutes since midnight: "23:30" gives 1410. Parts left out count as 0.
 */
const minutes = (time: string) => {
  const [hour = 0, minute = 0] = time.split(":").map(Number);
  return 60 * hour + minute;
};
const DAY = 24 * 60;
/**
 * From noon up to and including 23:00. A bedtime after midnight is a small number, 00:30 being 30,
 * and has to count as late rather than very early.
 */
const isEarly = (bedtime: string) => minutes(bedtime) >= DAY / 2 && minutes(bedtime) <= 23 * 60;

/**
 * Counts days for weight, water and sport, but single meals for meals. Sleep is measured around
 * midnight: from 23:00 to 07:00 is 420 - 1380 + 1440 = 480 minutes, just the eight hours asked
 * for. From 01:00 to 09:00 comes to 1920, and the remainder by a day brings that back to 480.
 */
function details(member: Member, period: ReportPeriod): DietReport {
  const { days, readTime } = period;
  const weighed = count(days, (day) => weightOn(member, day) !== undefined);
  const eaten = count(
    days.flatMap((day) => mealsOn(member, day)),
    ({ isEaten }) => isEaten,
  );
  // Sport and sleep come from these summaries alone, so a day without one adds nothing to either.
  const told = summariesOf(member, days);
  return {
    ...titleOf(period),
    contrastValueList: labels.flatMap(([name, measure]) => {
      const found = changeIn(period, measures[measure](member));
      // An empty list makes flatMap drop the row, so a measure that wasn't taken doesn't appear at
      // all.
      if (!found) return [];
      const { from: preValue, to: lastValue, change } = found;
      // The difference has no sign; isAsc carries the direction and is true for a fall and for no
      // change.
      return { name, preValue, lastValue, diffValue: Math.abs(change), isAsc: change <= 0 };
    }),
    deedDateList: [
      { name: "上称(天)", numberData: weighed },
      { name: "三餐打卡(次)", numberData: eaten },
      {
        name: "喝水达标(天)",
        numberData: count(days, (day) => drunkOn(member, day) >= waterTarget(member)),
      },
      { name: "运动(天)", numberData: count(told, ({ sportTime }) => sportTime > 0) },
    ],
    points: count(told, ({ sleepDate }) => isEarly(sleepDate)),
    sleepCount: count(
      told,
      ({ sleepDate, wakeDate }) => (minutes(wakeDate) - minutes(sleepDate) + DAY) % DAY >= 8 * 60,
    ),
    sleepSoundly: count(told, ({ sleepQuality }) => sleepQuality === 3),
    replyList: repliesTo(member, period, weighed, eaten),
    isSee: readTime ? 1 : 0,
    readTime,
  };
}

const weekdays = "周日 周一 周二 周三 周四 周五 周六".split(" ");

/** Very good, good, needs strengthening. */
const rated = (rate: number) => (rate >= 85 ? 1 : rate >= 55 ? 2 : 3);

/**
 * One week's table, always seven days from the first. Meals are found by their place in the day: 0
 * breakfast, 1 lunch, 2 supper. A missing one scores 0. The best three are picked from meals of 90
 * points or more, so there may be fewer or none.
 */
function week(member: Member, first: Dayjs): WeekTable {
  const days = daysOfWeek(first);
  const meals = days.map((day) => mealsOn(member, day));
  // Share of the days on which this meal was eaten. Six of seven give 86 and rate 1, four give 57
  // and rate 2, three give 43 and rate 3.
  const rateOf = (place: number) =>
    Math.round((100 * count(meals, (ofDay) => ofDay[place]?.isEaten ?? false)) / days.length);
  const [breakfastRate, lunchRate, supperRate] = [rateOf(0), rateOf(1), rateOf(2)];
  const isWeighed = (day: Dayjs) => weightOn(member, day) !== undefined;
  return {
    title: `${first.format("M月D日")}—${first.add(6, "day").format("M月D日")}`,
    week: days.map((day, place) => ({
      id: dayText(day),
      week: weekdays[day.day()] ?? "",
      weightClockIn: isWeighed(day),
      breakfastScore: meals[place]?.[0]?.points ?? 0,
      lunchScore: meals[place]?.[1]?.points ?? 0,
      supperScore: meals[place]?.[2]?.points ?? 0,
    })),
    weightRate: count(days, isWeighed),
    ...{ breakfastRate, lunchRate, supperRate },
    breakfastEva: rated(breakfastRate),
    lunchEva: rated(lunchRate),
    supperEva: rated(supperRate),
    highThreeJoin: meals
      .flat()
      .filter(({ points }) => points >= 90)
      .toSorted((one, other) => other.points - one.points)
      .slice(0, 3)
      .map(({ picture, points }) => ({ imagePath: picture, showScore: points })),
  };
}

const graphTypes = { 1: "WeeklyReport", 2: "MonthlyReport", 3: "GraduationReport" } as const;

/**
 * Days without a weight stay in the list as null, which keeps it in step with the dates. The total
 * is twice the loss, to one decimal: a change of -1.3 gives 26 / 10 = 2.6, and a gain comes out
 * negative.
 */
function curve(member: Member, period: ReportPeriod): WeightLossGraph {
  const found = changeIn(period, measures.weight(member));
  return {
    weightList: found
      ? [
          {
            dateList: period.days.map((day) => day.format("M/D")),
            list: period.days.map((day) => weightOn(member, day) ?? null),
          },
        ]
      : null,
    cumulativeWeightLoss: Math.round(-20 * (found?.change ?? 0)) / 10,
    reportType: graphTypes[period.type],
  };
}

/**
 * Also turns away NaN, which is what Number makes of a missing or unreadable type.
 */
const isType = (type: number): type is DietReportType => [1, 2, 3].includes(type);

/**
 * Four weeks make a month here, whatever the calendar says. Ten weeks give three months, the last
 * with two weeks. Numerals reach to ten; from the eleventh on the title uses digits.
 */
function months(member: Member, { weeks }: ReportPeriod) {
  const count = Math.ceil(weeks.length / 4);
  return Array.from({ length: count }, (_, month) => ({
    title: `第${[..."一二三四五六七八九十"][month] ?? month + 1}个月`,
    monthReportTableJoins: weeks
      .slice(4 * month, 4 * month + 4)
      .map((first) => week(member, first)),
  }));
}

export const handlers = [
  on($baseUrl.selectDietReportBat).forMember(({ member, data }) => {
    const type = Number(data.type);
    if (!isType(type)) throw refuse("报告类型不正确");
    // The page is cut before the summaries are made, so only the periods shown are worked out.
    const page = pageOf(periodsOf(member, type), data.page, data.size);
    return { ...page, list: page.list.map((period) => summary(member, period)) };
  }),
  on($baseUrl.selectDietReportDetails).forMember(({ member, data }) =>
    details(member, periodWith(member, data.id)),
  ),
  on($baseUrl.selectTeacherSummedUp).forMember(({ member, data }) => {
    // Looked up only so that an id which isn't the member's own is refused.
    periodWith(member, data.id);
    return null;
  }),
  on($baseUrl.selectHaveReviewed).forMember(({ member, data }) => {
    // Set once: a later call finds a time and keeps it. This writes to the period itself, which is
    // where the details read it.
    periodWith(member, data.id).readTime ||= timeText(dayjs());
  }),
  on($baseUrl.selectDetailsWeeklyReport).forMember(({ member, data }) =>
    week(member, periodWith(member, data.id).first),
  ),
  on($baseUrl.selectDetailsMonthlyReport).forMember(({ member, data }) => ({
    monthReportTableJoins: periodWith(member, data.id).weeks.map((first) => week(member, first)),
  })),
  on($baseUrl.selectGraduationReport).forMember(({ member, data }) => ({
    monthReportTableJoins: months(member, periodWith(member, data.id)),
  })),
  on($baseUrl.selectWeightLossGraph).forMember(({ member, data }) =>
    curve(member, periodWith(member, data.id)),
  ),
];
